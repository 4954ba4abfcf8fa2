import type { Outcome } from '@/api';
import { type AccountInfo, AppConfig, CountryUtils, formatDate, PhoneUtils } from '@/core';
import { birthdayOf } from '@/domain/profile/birthday';
import type { getProfileDetails } from '@/domain/profile/profileCases';
import { hasArea } from '@/domain/profile/ResidenceFields';
import { withPlus } from '@/domain/profile/withPlus';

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

export const draftOf = (record: ProfileRecord, phone: PhoneCountry): Draft => ({
  firstName: record.fname ?? '',
  lastName: record.lname ?? '',
  email: record.email ?? '',
  phoneNumber: PhoneUtils.unJoinCallingCode(
    phone.callingCode,
    withPlus(record.phonenumber, phone.alpha2Code),
  ),
  birthday: birthdayOf(record.birthday),
  gender: known(record.genders),
  country: record.countryCode ?? '',
  area: hasArea(record.countryCode ?? '') ? (record.island ?? '') : '',
  region: '',
});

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
export type Update = ReturnType<typeof updateOf>;

/** What means something only together is changed together. */
const parts: (keyof Update)[][] = [
  ['firstName'],
  ['lastName'],
  ['email'],
  ['phone', 'alpha2Code', 'callingCodes'],
  ['birthDay'],
  ['gender'],
  ['country', 'island'],
];

/** What the member has changed of what the form began with. */
export function changesOf(update: Update, before: Update): Partial<Update> {
  const changed = parts.filter((part) => part.some((name) => update[name] !== before[name]));
  return Object.fromEntries(changed.flat().map((name) => [name, update[name]]));
}

/**
 * The record as the server has it now, with the member's changes in it: what another tab or phone has changed
 * meanwhile stays, and a phone number that nobody has changed stays as it is written there.
 */
export function laidOver(
  record: ProfileRecord,
  changes: Partial<Update>,
  account?: AccountInfo,
): Update {
  const country = phoneCountryOf(record, account);
  const held = updateOf(draftOf(record, country), country);
  const update = { ...held, ...changes };
  return update.phone === held.phone ? { ...update, phone: record.phonenumber ?? '' } : update;
}

/** The contacts that are new to the server; each is empty where it is the old one. */
export const newContacts = ({ email, phone }: Update, record: ProfileRecord) => ({
  email: email === (record.email ?? '') ? '' : email,
  phone: phone === (record.phonenumber ?? '') ? '' : phone,
});
