import { getInlineMessage } from '@/api';
import { PhoneUtils } from '@/core';
import { isValidEmail } from '@/common-ui';
import { translate } from './texts';

const { validateFormat, validateLength } = PhoneUtils;

/** Nobody has registered with it. */
export const invalidEmail = () => getInlineMessage('standard031');

/** What is wrong with the address that a code is to go to, for a form's `validate`. */
export function emailProblem(
  email: string,
  malformed: 'standard002' | 'standard031' = 'standard031',
) {
  const fieldName = translate('contact.email');
  if (!email.trim()) return getInlineMessage('standard001', { fieldName });
  return !isValidEmail(email.trim()) && getInlineMessage(malformed, { fieldName });
}

/** The same for a phone. A toast, which stands beside no field, has words of its own. */
export function phoneProblem(callingCode: string, number: string, isToast = false) {
  const fieldName = translate('contact.phoneNumber');
  if (!number.trim())
    return getInlineMessage(isToast ? 'standard001' : 'standard070', { fieldName });
  const isRight = validateFormat(callingCode, number) && validateLength(callingCode, number);
  return !isRight && getInlineMessage(isToast ? 'standard002' : 'standard108', { fieldName });
}
