import { getInlineMessage } from '@/api';
import { PhoneUtils } from '@/core';
import { isValidEmail } from '@/common-ui';
import { translate } from './texts';

const { validateFormat, validateLength } = PhoneUtils;

export const invalidEmail = () => getInlineMessage('standard031');

/** What is wrong with the address that a code is to go to, for a form's `validate`. */
export function emailProblem(email: string) {
  const fieldName = translate('contact.email');
  if (!email.trim()) return getInlineMessage('standard001', { fieldName });
  return !isValidEmail(email.trim()) && invalidEmail();
}

/** The same for a phone. */
export function phoneProblem(callingCode: string, number: string) {
  const fieldName = translate('contact.phoneNumber');
  if (!number.trim()) return getInlineMessage('standard001', { fieldName });
  const isRight = validateFormat(callingCode, number) && validateLength(callingCode, number);
  return !isRight && getInlineMessage('standard108', { fieldName });
}
