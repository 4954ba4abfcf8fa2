export type WebPageSource =
  /** A page that somebody publishes. Its scripts run, in the page's own origin. */
  | { uri: string }
  /** Text from a server: no script in it runs, and its links open outside the application. */
  | { html: string }
  /** A page that is packed with the application. It is treated like text. */
  | { file: number };

export type WebPageProps = {
  source: WebPageSource;
  /** What a screen reader calls the page. */
  title?: string;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (error: Error) => void;
  /** What the opened page posts. Another page that it leads to isn't heard. */
  onMessage?: (message: string) => void;
};
