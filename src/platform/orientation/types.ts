import type { Unsubscribe } from '../observable';

export type Turned = {
  orientation: 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';
  /** It stays so however the phone is turned. */
  isLocked: boolean;
};

export type Orientation = {
  /** The application stands upright; until it is undone, it turns with the phone. */
  turnFreely(): Unsubscribe;
  /** Tells how the application is turned, soon and whenever that changes. */
  subscribe(listener: (turned: Turned) => void): Unsubscribe;
};
