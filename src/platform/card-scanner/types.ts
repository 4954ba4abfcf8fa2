/** What the camera reads of a payment card. Everything but the checks may be missing. */
export type ScannedCard = {
  owner?: string;
  number?: string;
  cvv?: string;
  expiry?: { month: number; year: number };
  /** Both sides, in base64. */
  frontImage?: string;
  backImage?: string;
  /** Whether a real card was held there, and neither a screen nor a copy. */
  passes: {
    frontScreen: boolean;
    frontPhotocopy: boolean;
    backScreen: boolean;
    backPhotocopy: boolean;
  };
};

/** How strictly each check is made, from 0 to 10. */
export type ScanLevels = { screen: number; photocopy: number };

export type CardScanner = {
  isAvailable(): boolean;
  /** Nothing when the member closes it. */
  scan(levels: ScanLevels): Promise<ScannedCard | undefined>;
};
