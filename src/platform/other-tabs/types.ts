/** Where the application stands open in other tabs of the same browser. A phone has none. */
export type OtherTabs = {
  /** Keeps nothing of what it tells. */
  tell(message: string): void;
  hear(listener: (message: string) => void): void;
};
