import { getInlineMessage } from '@/api';
import { PhoneUtils } from '@/core';
import { isValidEmail } from '../helpers/texts';
import { toastDanger } from '../toast';
import { translate } from './texts';

/** Says in a toast what is wrong with an entry, for forms that say nothing under their fields. */
function isRight(fieldName: string, isEntered: boolean, isValid: boolean): boolean {
  if (isEntered && isValid) return true;
  toastDanger(getInlineMessage(isEntered ? 'standard002' : 'standard001', { fieldName }));
  return false;
}

export const validationAndToastEmail = (email: string): boolean =>
  isRight(translate('inputs.email'), !!email, isValidEmail(email.trim()));

export const validationAndToastPhoneNumber = (callingCode: string, phone: string): boolean =>
  isRight(
    translate('inputs.phoneNumber'),
    !!phone,
    PhoneUtils.validateFormat(callingCode, phone) && PhoneUtils.validateLength(callingCode, phone),
  );
