// As the list of modules imports it that Expo writes into the same program: Swift refuses a mixture.
internal import ExpoModulesCore
import WebKit

/// What embedded pages keep on the phone: their cookies, caches and stores. The cookies of the program's own
/// requests, which Android keeps among them, lie apart here.
class WebPageData: Module {
  func definition() -> ModuleDefinition {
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
