import { steadyNow } from '@/platform/clock';

/** The address that somebody proves with a short code, and how far that is. */
type EmailProof = {
  email: string;
  /** When another code can be had; nothing where none is under way. */
  nextCodeAt?: number;
  isProven: boolean;
};

const nothing: EmailProof = { email: '', isProven: false };

/** In memory alone: whoever comes back to the steps goes on where they were. */
let known = nothing;

export const emailProof = {
  get: () => known,
  /** Another address begins anew. */
  of: (email: string) => void (known = email === known.email ? known : { ...nothing, email }),
  expectCode: (seconds: number) =>
    void (known = { ...known, nextCodeAt: steadyNow() + seconds * 1_000, isProven: false }),
  prove: () => void (known = { email: known.email, isProven: true }),
  forget: () => void (known = nothing),
};
