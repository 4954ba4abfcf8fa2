import { getInlineMessage } from '@/api';
import { CountryUtils } from '@/core';
import { birthdayProblem } from '@/domain/profile/birthday';
import { translate, type TextKey } from '../texts';

export type BasicInfo = {
  firstName: string;
  lastName: string;
  publicName: string;
  gender: string;
  birthDay: Date | undefined;
  /** By its code. */
  country: string;
  island: string;
};

const longest = 32;
const missing = (title: TextKey) =>
  getInlineMessage('standard070', { fieldName: translate(title) });

function nameProblem(name: string, title: TextKey) {
  const { length } = name.trim();
  if (!length) return missing(title);
  return length > longest && getInlineMessage('standard003', { maxLength: longest });
}

export const problemsOf = (info: BasicInfo) => ({
  firstName: nameProblem(info.firstName, 'completeYourProfile.titleFirstName'),
  lastName: nameProblem(info.lastName, 'completeYourProfile.titleLastName'),
  birthDay: birthdayProblem(info.birthDay),
  gender: !info.gender && missing('completeYourProfile.titleGender'),
  country: !info.country && missing('completeYourProfile.titleCountry'),
  island:
    CountryUtils.hasIsland(info.country) &&
    !info.island &&
    missing('completeYourProfile.titleIsland'),
});
