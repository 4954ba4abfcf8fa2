internal import ExpoModulesCore

/// Keeps out of backups what the program stores, the saved record among it: a computer's are open to whoever
/// finds them. Android's are off altogether.
class OutOfBackups: Module {
  func definition() -> ModuleDefinition {
    Name("OutOfBackups")

    OnCreate {
      let documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      // The store makes it with its first entry, which comes later.
      var folder = documents.appendingPathComponent("mmkv", isDirectory: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
      try? folder.setResourceValues(values)
    }
  }
}
