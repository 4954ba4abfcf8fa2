import type { Outcome } from '@/api';
import type { AuthRoot, Place } from '@/core';
import type { Biller } from './bill';

/** How a biller is asked what a member owes. */
export type Lookup = {
  /** The number that was found last, for the member to begin with. */
  known: (root: AuthRoot) => string;
  /** Has one taken over that an earlier generation of the application kept under the biller's id. */
  takeOver?: (norvaneId: number) => Promise<void>;
  label: string;
  placeholder?: string;
  isOfDigits?: boolean;
  /** Whether a number can be looked up; any can when left out. */
  isWhole?: (number: string) => boolean;
  /** Said where there is none. Without it the button waits for one. */
  required?: string;
  /** Finds what is owed, and tells where that leads. Remembering the number is up to it. */
  find: (number: string, biller: Biller) => Promise<Outcome<Place>>;
  /** What the field says to a refusal; a popup tells of it where that is nothing. */
  wrong: (statusCode: unknown) => string | undefined;
};
