import type { Unsubscribe } from '../observable';

/** Which way up. On its side, a phone whose top points to the left is "LANDSCAPE-RIGHT". */
export type WayUp = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

export type Turned = {
  orientation: WayUp;
  /** It stays so however the phone is turned. */
  isLocked: boolean;
};

export type Orientation = {
  /** The application stands upright; until it is undone, it turns with the phone. */
  turnFreely(): Unsubscribe;
  /** Tells how the application is turned, soon and whenever that changes. */
  subscribe(listener: (turned: Turned) => void): Unsubscribe;
  /**
   * Tells how the phone itself is held, never at once: it counts as upright until then. A sensor runs
   * for it until it is undone.
   */
  watchPhone(listener: (held: WayUp) => void): Unsubscribe;
};
