import { useEffect } from 'react';

/** What somebody who joins has given so far. No account exists before the last step. */
type Newcomer = {
  email: string;
  nonceEmail: string;
  phone: { alpha2Code: string; callingCode: string; phoneNumber: string };
  noncePhone: string;
  password: string;
  pin: string;
  /** What went out with a last step whose answer was lost: the account may be there. */
  sent?: { email: string; password: string; pin: string };
};

const nobody: Newcomer = {
  email: '',
  nonceEmail: '',
  phone: { alpha2Code: '', callingCode: '', phoneNumber: '' },
  noncePhone: '',
  password: '',
  pin: '',
};

/** Secrets, so they lie in memory alone, and no step hands them to the next as a parameter. */
let known = nobody;

export const newcomer = {
  get: () => known,
  tell: (more: Partial<Newcomer>) => void (known = { ...known, ...more }),
  forget: () => void (known = nobody),
};

/** Belongs to the first step: whoever leaves that has given up, or is a member by now. */
export const useForgottenNewcomer = () => useEffect(() => newcomer.forget, []);
