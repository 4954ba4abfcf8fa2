export type DecorPageProps = {
  /** Of a page that somebody else publishes. */
  uri: string;
  /** The page's text, where it is at hand. Its scripts run, in the page's own origin as ever. */
  text?: string;
  /** The page posts "dismiss", or can't be shown. */
  onOver: () => void;
  testID?: string;
};

export const saysItIsOver = (message: unknown) => message === 'dismiss';
