import { display, type Size } from '@/platform/display';
import { os } from '@/platform/os';

const design: Size = { width: 428, height: 926 };
/** On a screen narrower than this, heights shrink with the width. */
const minWidth = 397;

/**
 * Turns lengths of the 428 x 926 design into the device's. Sizes are read once: the application stays
 * upright, and thousands of lengths are asked for while a screen is laid out.
 */
export class ScaledSize {
  private static only: ScaledSize | undefined;

  static instance(): ScaledSize {
    return (ScaledSize.only ??= new ScaledSize());
  }

  private readonly ratio = display.isTablet() ? 1.5 : 1;
  private readonly window = display.window();
  private readonly pixels = display.pixels();
  private readonly moderateFactor = os() === 'android' ? 0.7 : 0.5;
  private orientation: 'portrait' | 'landscape' = 'portrait';
  private unsubscribe: (() => void) | undefined;

  constructor(
    private readonly screen: Size = display.screen(),
    private readonly designSize: Size = design,
  ) {
    this.dimensionEventSubscription();
  }

  scale(length: number): number {
    return ((this.screen.width / this.designSize.width) * length) / this.ratio;
  }

  verticalScale(length: number): number {
    if (this.screen.width < minWidth) return this.scale(length);
    return ((this.screen.height / this.designSize.height) * length) / this.ratio;
  }

  /** Goes only part of the way from the design's length to the scaled one. */
  moderateScale(length: number, factor = this.moderateFactor): number {
    return (length + (this.scale(length) - length) * factor) / this.ratio;
  }

  /** Whether the phone shows its other screen by now, for which these lengths are wrong. */
  isOutdated(): boolean {
    return Math.abs(display.pixels() - this.pixels) > this.pixels / 10;
  }

  get deviceWidth() {
    return this.window.width;
  }
  get deviceHeight() {
    return this.window.height;
  }
  get deviceWidthScreen() {
    return os() === 'android' ? this.screen.width : this.window.width;
  }
  get deviceHeightScreen() {
    return os() === 'android' ? this.screen.height : this.window.height;
  }
  get currentOrientation() {
    return this.orientation;
  }

  dimensionEventSubscription() {
    this.unsubscribe ??= display.subscribe(({ width, height }) => {
      this.orientation = height > width ? 'portrait' : 'landscape';
    });
  }
  destroy() {
    this.unsubscribe?.();
    this.unsubscribe = undefined;
  }
}

export const scaledSize = ScaledSize.instance();

/** A length of the design as this device draws it. */
export const scaled = (length: number) => scaledSize.moderateScale(length);
