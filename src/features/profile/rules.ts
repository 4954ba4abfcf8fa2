import { getInlineMessage } from '@/api';
import { isValidEmail } from '@/common-ui';
import { phoneProblem } from '@/domain/one-time-codes/contactProblems';
import { ageProblem } from '@/domain/profile/birthday';
import { areaName, hasArea } from '@/domain/profile/ResidenceFields';
import type { Draft, PhoneCountry } from './draft';
import { type TextKey, translate } from './texts';

const longestName = 32;
const longestRegion = 250;

const tooLong = (text: string, maxLength: number) =>
  text.trim().length > maxLength && getInlineMessage('standard003', { maxLength });

const nameProblem = (name: string, label: TextKey) =>
  name.trim()
    ? tooLong(name, longestName)
    : getInlineMessage('standard001', { fieldName: translate(label) });

function emailProblem(email: string) {
  const fieldName = translate('profileDetails.emailAddress');
  if (!email.trim()) return getInlineMessage('standard070', { fieldName });
  return !isValidEmail(email.trim()) && getInlineMessage('standard002', { fieldName });
}

const notChosen = (title: string) => translate('errSelect', { title });

/** Said at its field alone: the region keeps no profile from being saved. */
export const regionProblem = (region: string) =>
  region.trim()
    ? tooLong(region, longestRegion)
    : getInlineMessage('standard001', {
        fieldName: translate('profileDetails.region').toLowerCase(),
      });

/** What keeps a profile from being saved. A member whose identity is verified needs no address. */
export const problemsOf = (draft: Draft, phone: PhoneCountry, isVerified: boolean) => ({
  firstName: nameProblem(draft.firstName, 'profileDetails.firstName'),
  lastName: nameProblem(draft.lastName, 'profileDetails.lastName'),
  email: emailProblem(draft.email),
  phoneNumber: phoneProblem(phone.callingCode, draft.phoneNumber),
  birthday: ageProblem(draft.birthday),
  country: !isVerified && !draft.country && notChosen(translate('profileDetails.country')),
  area: !isVerified && hasArea(draft.country) && !draft.area && notChosen(areaName(draft.country)),
});
