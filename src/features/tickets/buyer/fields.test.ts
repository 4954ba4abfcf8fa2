import { type BuyerField, knownAnswers, nameOf, problemOf, visitorOf } from './fields';

const account = {
  fname: 'Ann',
  lname: 'Rolle',
  email: 'ann@example.com',
  phoneNumber: '+12425551001',
  callingCodes: '+1',
};
const fieldOf = (more: object) => ({ id: 7, label: 'It', type: 'TEXT', ...more }) as BuyerField;

const required = 'It is required.';
const invalid = 'It is in an invalid format.';

it.each<[kind: object, typed: string | undefined, problem: string | undefined, sent: string]>([
  // What nobody has typed comes from the profile.
  [{ titleIndex: 'FIRST_NAME', require: true }, undefined, undefined, 'Ann'],
  [{ titleIndex: 'LAST_NAME', require: true }, undefined, undefined, 'Rolle'],
  [{ titleIndex: 'EMAIL', require: true }, undefined, undefined, 'ann@example.com'],
  [{ titleIndex: 'PHONE', type: 'PHONE' }, undefined, undefined, '+12425551001'],
  [{ titleIndex: 'ADDRESS', require: true }, undefined, required, ''],
  [{ titleIndex: 'ADDRESS' }, undefined, undefined, ''],

  [{ titleIndex: 'FIRST_NAME', require: true }, '  ', required, '  '],
  [{ titleIndex: 'EMAIL' }, 'ann@', invalid, 'ann@'],
  [
    { titleIndex: 'EMAIL', maxLength: '5' },
    'ann@b.cc',
    'Please enter no more than 5 characters.',
    'ann@b.cc',
  ],
  [{ titleIndex: 'PHONE', type: 'PHONE' }, '', required, ''],
  [{ titleIndex: 'PHONE', type: 'PHONE' }, '555', invalid, '+1555'],
  [{ titleIndex: 'PHONE', type: 'PHONE' }, '02425551001', undefined, '+12425551001'],
  [
    { label: 'userInformationBuyTicket.title', require: true },
    '',
    'User Information is required.',
    '',
  ],
  // A second number may be left out, and is none then.
  [{ titleIndex: 'EMERGENCY', type: 'PHONE' }, '', undefined, ''],
  ...[
    'TEXT',
    'NUMBER',
    'SELECT_LIST',
    'DATE',
    'DATETIME',
    'COUNTRY_CITY',
    'ALPHA2CODE',
    'TEXT_AREA',
  ].flatMap((titleIndex): [object, string, string | undefined, string][] => [
    [{ titleIndex, require: true }, '', required, ''],
    [{ titleIndex, maxLength: 3 }, '0123', 'Please enter no more than 3 characters.', '0123'],
    [{ titleIndex, maxLength: null }, '0123', undefined, '0123'],
  ]),
])('%j with %j: %s', (kind, typed, problem, sent) => {
  const field = fieldOf(kind);
  const answers = {
    ...knownAnswers([field], account),
    ...(typed !== undefined && { [nameOf(field)]: typed }),
  };
  expect(problemOf(field, answers)).toBe(problem);
  expect(visitorOf([field], answers)).toEqual([
    { ticketFieldTypeId: 7, type: field.type, value: sent },
  ]);
});
