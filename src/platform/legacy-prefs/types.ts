/** What the application's earlier generation left on this phone. Nothing of it is ever changed. */
export type LegacyPreferences = {
  /** A value of one of Android's preference files. */
  readFile(file: string, key: string): Promise<string | undefined>;
  /** A value of the iOS application's settings. */
  readSetting(key: string): Promise<string | undefined>;
  /** The e-mail address that last signed in on iOS. */
  getEmail(): Promise<string | undefined>;
};
