export type BannerAdProps = {
  unitId: string;
  /** The height is the ad's own. */
  width: number;
  onLoaded: () => void;
  onFailed: () => void;
};
