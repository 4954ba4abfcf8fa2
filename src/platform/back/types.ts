import type { Unsubscribe } from '../observable';

/** The phone's back button. */
export type BackButton = {
  /** The newest handler is asked first; one that gives true has dealt with the press. */
  subscribe(handler: () => boolean): Unsubscribe;
  /**
   * What a press does that no handler dealt with; false where there is nothing to go back to. On phones
   * the navigator listens by itself.
   */
  setDefault(goBack: () => boolean): void;
  /** Puts the application away. */
  leave(): void;
};
