/** Names the check at the vendor, for the platform's server to look up. */
export type VendorCheck = { accountId: string; workflowId: string };

/** The outside vendor's own screens, on which documents are photographed and a face is compared. */
export type IdentityVendor = {
  /** Whether this build came with the vendor's component. */
  isAvailable(): boolean;
  /**
   * Opens them with the token of one session. Nothing once the vendor has ended without a result: its
   * screens have told the member why, or were closed half-way. `isOver` closes them in a browser; the
   * phones' component offers no way to.
   */
  check(token: string, isOver: AbortSignal): Promise<VendorCheck | undefined>;
};
