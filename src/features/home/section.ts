import type { ComponentType } from 'react';
import type { Outcome } from '@/api';
import type { LayoutEntry } from '@/core';

export type SectionProps = {
  /** What the server's layout says of it. */
  layout: LayoutEntry;
  /** No answer has come yet: what isn't known by now may still come, and has its place. */
  isLoading: boolean;
  /** It couldn't be told: for "Try Again" in the place of what isn't known. */
  retry?: () => void;
  /** The member has pulled the screen. */
  isRefreshing: boolean;
};

export type HomeSection = {
  Section: ComponentType<SectionProps>;
  /**
   * Asks for its content, and keeps it where the section finds it. A failure leaves what is there.
   */
  load?: () => Promise<Outcome<unknown> | void>;
  /** Guests have none of it. */
  isMembersOwn?: boolean;
  /** Asked for whenever the member comes back to the tab. */
  isShortLived?: boolean;
};
