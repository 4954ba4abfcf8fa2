import type { Unsubscribe } from '../observable';

export type Size = { width: number; height: number };

export type Display = {
  /**
   * The whole screen with its system bars, in the points that layouts use. A phone's stands upright. On iOS it is
   * what the application has of it.
   */
  screen(): Size;
  /** The area that the application draws in. */
  window(): Size;
  /** How many pixels the screen's short side has. A folding phone has two screens. */
  pixels(): number;
  isTablet(): boolean;
  /** Whether the system shows the application in dark colours. */
  isDark(): boolean;
  subscribe(listener: (screen: Size) => void): Unsubscribe;
};
