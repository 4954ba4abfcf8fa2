import ExpoModulesCore
import WebKit

/// What embedded pages keep on the phone: their cookies, caches and stores. The cookies of the program's own
/// requests, which Android keeps among them, lie apart here.
public class WebPageData: Module {
  public func definition() -> ModuleDefinition {
    Name("WebPageData")

    AsyncFunction("clear") { (promise: Promise) in
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}
