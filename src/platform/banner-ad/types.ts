export type AdSize = { width: number; height: number };

/** What the service earns with an ad that was seen. */
export type AdPayment = { value: number; currency: string; precision: number };

export type BannerAdProps = {
  unitId: string;
  /** The height is the ad's own. */
  width: number;
  /** What the service may choose the ad by. */
  customTargeting?: Record<string, string>;
  /** Counts an ad as seen once it is loaded, in place of the service's own judgement. */
  manualImpressionsEnabled?: boolean;
  /** Android may correct the size right afterwards. */
  onLoaded: (size: AdSize) => void;
  onFailed: (error: Error) => void;
  /** How large the ad is, as soon as that holds, and whenever it changes. */
  onSizeChange?: (size: AdSize) => void;
  /** Whatever the ad itself tells the application. */
  onAppEvent?: (event: { name: string; data?: string }) => void;
  onPaid?: (payment: AdPayment) => void;
};
