import { useEffect, useEffectEvent, useRef } from 'react';
import { assertRules, firstFailure, type PasswordCheck } from './rules';

export type CheckedPassword = PasswordCheck & {
  /** From now on a failing rule is shown. */
  startChecking?: boolean;
  isInvalidPassword?: (isInvalid: boolean) => void;
};

/**
 * Checks a password while it is typed. The screen hears when it starts and stops failing, also while
 * nothing is shown yet. Gives the message of the first rule that fails.
 */
export function usePasswordCheck(
  check: PasswordCheck,
  isOn: boolean,
  isInvalidPassword?: (isInvalid: boolean) => void,
): string {
  const { rules, minLength, maxLength, specialChar, matchValue, oldValue } = check;
  const assertNewest = useEffectEvent(() => assertRules(check));
  useEffect(() => {
    if (isOn) assertNewest();
  }, [isOn, rules, minLength, maxLength, specialChar, matchValue, oldValue]);

  const message = isOn ? firstFailure(check) : '';
  const isInvalid = message !== '';
  const told = useRef(false);
  const tell = useEffectEvent(() => isInvalidPassword?.(isInvalid));
  useEffect(() => {
    if (!isOn || told.current === isInvalid) return;
    told.current = isInvalid;
    tell();
  }, [isOn, isInvalid]);
  return message;
}
