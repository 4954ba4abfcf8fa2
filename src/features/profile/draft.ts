import type { Outcome } from '@/api';
import { type AccountInfo, AppConfig, CountryUtils, formatDate, PhoneUtils } from '@/core';
import { birthdayOf } from '@/domain/profile/birthday';
import type { getProfileDetails } from '@/domain/profile/profileCases';
import { hasArea } from '@/domain/profile/ResidenceFields';

type Accepted<Case extends (...given: never[]) => Promise<Outcome<unknown>>> = Extract<
  Awaited<ReturnType<Case>>,
  { kind: 'accepted' }
>['result'];
/** The member as the server knows them. */
export type ProfileRecord = NonNullable<Accepted<typeof getProfileDetails>>;

/** The country of a phone number. */
export type PhoneCountry = { alpha2Code: string; callingCode: string };

/** What the member edits. */
export type Draft = {
  firstName: string;
  lastName: string;
  email: string;
  /** Without its calling code. */
  phoneNumber: string;
  birthday: Date | undefined;
  gender: number | undefined;
  country: string;
  area: string;
  region: string;
};

const { getAlpha2CodeByCallingCodes, getCallingCodesByAlpha2Code } = CountryUtils;

/** What the record leaves out follows from the rest of it; what doesn't, from the member's own country. */
export function phoneCountryOf(record: ProfileRecord, account: AccountInfo = {}): PhoneCountry {
  const callingCode = record.callingCodes || getCallingCodesByAlpha2Code(record.alpha2Code);
  const alpha2Code = record.alpha2Code || getAlpha2CodeByCallingCodes(record.callingCodes);
  if (callingCode && alpha2Code) return { callingCode, alpha2Code };
  const home = account.locale?.alpha2Code || AppConfig.DEFAULT_ALPHA2CODE;
  return {
    alpha2Code: home,
    callingCode:
      account.callingCodes ||
      getCallingCodesByAlpha2Code(home) ||
      `+${AppConfig.COUNTRY_CALLING_CODE}`,
  };
}

const known = (gender: unknown) =>
  gender === null || gender === undefined || gender === '' ? undefined : Number(gender);

export const draftOf = (record: ProfileRecord, { callingCode }: PhoneCountry): Draft => ({
  firstName: record.fname ?? '',
  lastName: record.lname ?? '',
  email: record.email ?? '',
  phoneNumber: PhoneUtils.unJoinCallingCode(callingCode, record.phonenumber),
  birthday: birthdayOf(record.birthday),
  gender: known(record.genders),
  country: record.countryCode ?? '',
  area: hasArea(record.countryCode ?? '') ? (record.island ?? '') : '',
  region: '',
});

/** The contacts that the member has changed; each is empty where it is the old one. */
export function newContacts(draft: Draft, { callingCode }: PhoneCountry, record: ProfileRecord) {
  const email = draft.email.trim();
  const phone = PhoneUtils.joinCallingCode(callingCode, draft.phoneNumber.trim());
  const before = PhoneUtils.joinCallingCode(record.callingCodes, record.phonenumber);
  return {
    email: email === (record.email ?? '') ? '' : email,
    phone: phone === before ? '' : phone,
  };
}

/** The whole record, as the server takes it. */
export const updateOf = (draft: Draft, { alpha2Code, callingCode }: PhoneCountry) => ({
  firstName: draft.firstName.trim(),
  lastName: draft.lastName.trim(),
  email: draft.email.trim(),
  phone: PhoneUtils.joinCallingCode(callingCode, draft.phoneNumber.trim()),
  alpha2Code,
  callingCodes: callingCode,
  birthDay: draft.birthday ? formatDate(draft.birthday, 'YYYY-MM-DD') : '',
  ...(draft.gender !== undefined && { gender: draft.gender }),
  country: draft.country,
  island: hasArea(draft.country) ? draft.area : '',
});
