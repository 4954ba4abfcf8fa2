import type { Action } from '@reduxjs/toolkit';
import type { Outcome } from '@/api';
import type { AuthRoot, Place } from '@/core';
import type { Biller } from './bill';

/** How a biller is asked what a member owes. */
export type Lookup = {
  /** The number that was found last, for the member to begin with. */
  known: (root: AuthRoot) => string;
  /** Keeps one for that, just as it was typed. */
  remember: (number: string) => Action;
  /** Has one taken over that an earlier generation of the application kept under the biller's id. */
  takeOver?: (norvaneId: number) => Promise<void>;
  label: string;
  placeholder?: string;
  isOfDigits?: boolean;
  /** Whether a number can be looked up; any can when left out. */
  isWhole?: (number: string) => boolean;
  /** Said where there is none. Without it the button waits for one. */
  required?: string;
  /** Finds what is owed, and tells where that leads. It says at once that the biller knows the number. */
  find: (number: string, biller: Biller, onFound?: () => void) => Promise<Outcome<Place>>;
  /** What the field says to a refusal; a popup tells of it where that is nothing. */
  wrong: (statusCode: unknown) => string | undefined;
};
