export type AdSize = { width: number; height: number };

export type BannerAdProps = {
  unitId: string;
  /** The height is the ad's own. */
  width: number;
  /** What the service may choose the ad by. */
  customTargeting?: Record<string, string>;
  onLoaded: () => void;
  onFailed: (error: Error) => void;
  /** How large the ad is, as soon as that holds, and whenever it changes. */
  onSizeChange?: (size: AdSize) => void;
};
