import type { Unsubscribe } from '../observable';

export type ScreenKeyboard = {
  /** How much of the screen the keyboard covers; 0 while it is hidden. */
  height(): number;
  /** Hears the new height whenever the keyboard has come, changed or gone. */
  subscribe(listener: (height: number) => void): Unsubscribe;
  dismiss(): void;
  /** For a new window: one that has gone with its keyboard up never tells that this is gone. */
  forget(): void;
};
