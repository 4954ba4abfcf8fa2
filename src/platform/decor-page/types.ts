export type DecorPageProps = {
  /** Of a page that somebody else publishes. */
  uri: string;
  /** The page posts "dismiss", or can't be shown. */
  onOver: () => void;
  testID?: string;
};

export const saysItIsOver = (message: unknown) => message === 'dismiss';
