/** Where the application stands open in several tabs of one browser. On a phone it runs once. */
export type Tabs = {
  /** Tells all the others, and keeps nothing of it. */
  tell(message: string): void;
  hear(listener: (message: string) => void): void;
  /**
   * Takes a step while no other takes the one of the same name. A tab that was duplicated remembers what the
   * first one does, and would do all of it too.
   */
  inTurn<Result>(name: string, step: () => Promise<Result>): Promise<Result>;
};
