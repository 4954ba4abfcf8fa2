import type { Ref } from 'react';

export type LoginPageHandle = {
  /** One page back within the login. False where there is none. */
  goBack(): boolean;
};

export type LoginPageProps = {
  ref?: Ref<LoginPageHandle>;
  address: string;
  /** Where the login leads in the end. That address is never shown: `onEnd` gets it, with what it brings. */
  redirectAddress: string;
  /** What a screen reader calls the page. */
  title: string;
  onEnd: (address: string) => void;
  /** A page has been drawn. */
  onShown: () => void;
  onError: (error: Error) => void;
  /** What a page of the login's own origin posts. No other is heard. */
  onMessage: (message: string) => void;
};
