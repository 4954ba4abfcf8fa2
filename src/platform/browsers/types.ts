export type RedirectWay = {
  /** Whether the application's page stays among those that the browser leads back to. */
  redirectMethod?: 'replace' | 'assign';
  /** Within a frame, "top" is the page around it. */
  redirectTarget?: 'self' | 'top';
};

export type PageRedirect = {
  /** Goes there. The application ends with its page, so nothing comes of it but a `close`. */
  navigate(place: { url: string }): Promise<never>;
  /** Stays after all. */
  close(): void;
};

/** Browsers beside the application's own pages, for logins. */
export type Browsers = {
  /**
   * Shows a page in a window of the browser's within the application, until it leads to the redirect
   * address. Gives what it has led to; fails when the window is closed. Missing where there is none.
   */
  openWindow?: (address: string, redirectAddress: string) => Promise<string>;
  /** Goes to a page in place of the application. Missing where that can't be done. */
  prepareRedirect?: (way?: RedirectWay) => PageRedirect;
  /** The address that this run of the application was started by, if it was one. */
  startAddress: () => Promise<string | null | undefined>;
  /** Where a login page within the application is to lead. `appAddress` is what servers know it as. */
  redirectFor: (appAddress: string) => string;
};
