import { CountryUtils } from '@/core';
import { birthdayOf } from '@/domain/profile/birthday';
import { draftOf, newContacts, phoneCountryOf, type ProfileRecord, updateOf } from './draft';

const record = {
  fname: 'Ann',
  lname: 'Rolle',
  email: 'ann@example.com',
  phonenumber: '+12425551001',
  callingCodes: '+1',
  alpha2Code: 'BS',
  countryCode: 'BS',
  island: 'Exuma',
  birthday: '1990-04-12T00:00:00Z',
} as ProfileRecord;
const home = { callingCode: '+1', alpha2Code: 'BS' };

it('sends back what it was given, where nothing was changed', () => {
  const draft = draftOf(record, home);
  expect(newContacts(draft, home, record)).toEqual({ email: '', phone: '' });
  expect(updateOf(draft, home)).toEqual({
    firstName: 'Ann',
    lastName: 'Rolle',
    email: 'ann@example.com',
    phone: '+12425551001',
    callingCodes: '+1',
    alpha2Code: 'BS',
    birthDay: '1990-04-12',
    country: 'BS',
    island: 'Exuma',
  });
  const moved = { ...draft, country: 'JM' };
  expect(updateOf(moved, home).island).toBe('');
});

it.each([
  [{}, { alpha2Code: 'GY', callingCode: '+592' }],
  [{ alpha2Code: 'CO' }, { alpha2Code: 'CO', callingCode: '+57' }],
  [{ callingCodes: '+57' }, { alpha2Code: 'CO', callingCode: '+57' }],
  [{ alpha2Code: 'XX' }, { alpha2Code: 'GY', callingCode: '+592' }],
])('a phone of which %j is known is one of %j', (known, expected) => {
  CountryUtils.setCountries([
    { alpha2Code: 'GY', callingCodes: '+592' },
    { alpha2Code: 'CO', callingCodes: '+57' },
  ]);
  const account = { locale: { alpha2Code: 'GY' } };
  expect(phoneCountryOf(known as ProfileRecord, account)).toEqual(expected);
});

it.each([
  ['1990-04-12', 12],
  ['1990-4-2', 2],
  // West of Greenwich this moment lies on the day before.
  ['1990-04-12T00:00:00Z', 12],
  ['', undefined],
  ['soon', undefined],
])('%j is a birthday on day %j of its month', (text, day) => {
  expect(birthdayOf(text)?.getDate()).toBe(day);
});
