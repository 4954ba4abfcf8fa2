import type { ReactNode } from 'react';

export type AboveAllProps = {
  isShown: boolean;
  /** What a screen reader calls it. */
  label?: string;
  /** A press of the back button that `backButton` doesn't hear of. */
  onBack: () => void;
  children: ReactNode;
};
