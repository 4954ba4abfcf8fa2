import type { Unsubscribe } from '../observable';

export type Orientation = {
  /** The application stands upright; until it is undone, it turns with the phone. */
  turnFreely(): Unsubscribe;
};
