import { CountryUtils } from '@/core';
import { birthdayOf } from '@/domain/profile/birthday';
import {
  changesOf,
  draftOf,
  laidOver,
  newContacts,
  phoneCountryOf,
  type ProfileRecord,
  updateOf,
} from './draft';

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
  const update = laidOver(record, {});
  expect(newContacts(update, record)).toEqual({ email: '', phone: '' });
  expect(update).toEqual({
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
  const moved = { ...draftOf(record, home), country: 'JM' };
  expect(updateOf(moved, home).island).toBe('');
});

it('changes nothing but what the member has changed', () => {
  const before = draftOf(record, home);
  const draft = { ...before, lastName: 'Cooper', email: 'Ann@example.com' };
  const changes = changesOf(updateOf(draft, home), updateOf(before, home));
  const now = { ...record, fname: 'Anna', island: 'Abaco', phonenumber: '+12425551009' };
  const update = laidOver(now, changes);
  expect(update).toMatchObject({ firstName: 'Anna', lastName: 'Cooper', island: 'Abaco' });
  expect(newContacts(update, now)).toEqual({ email: 'Ann@example.com', phone: '' });
});

it.each([
  ['12425551001', '+1', 'BS', '2425551001'],
  ['12425551001', undefined, 'BS', '2425551001'],
  ['2425551001', '+1', 'BS', '2425551001'],
  ['573005551001', '+57', 'CO', '3005551001'],
  // A local number that begins as the calling code does.
  ['5712345678', '+57', 'CO', '5712345678'],
])('shows %s of %s in %s as %s, and sends it back as it is', (...given) => {
  const [phonenumber, callingCodes, alpha2Code, shown] = given;
  CountryUtils.setCountries([{ alpha2Code: 'BS', callingCodes: '+1' }]);
  const held = { ...record, phonenumber, callingCodes, alpha2Code } as ProfileRecord;
  const country = phoneCountryOf(held);
  const before = draftOf(held, country);
  expect(before.phoneNumber).toBe(shown);
  const renamed = updateOf({ ...before, firstName: 'Anna' }, country);
  const update = laidOver(held, changesOf(renamed, updateOf(before, country)));
  expect(update).toMatchObject({ firstName: 'Anna', phone: phonenumber });
  expect(newContacts(update, held).phone).toBe('');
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
