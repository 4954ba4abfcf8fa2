import isEqual from 'fast-deep-equal';
import type { HandedOver } from '@/core';
import type { Contact } from '../resetCases';

type Proof = HandedOver['newPassword'];

let earned: Proof | undefined;

/** What the last right code has earned. In memory alone, as long as the reset's first step stands. */
export const earnedProof = {
  /** That of this address, if there is one. */
  of: (contact: Contact) =>
    earned && isEqual(earned, { ...contact, nonce: earned.nonce }) ? earned : undefined,
  keep: (proof: Proof) => void (earned = proof),
  forget: () => void (earned = undefined),
};
