import { problemsOf, regionIn, verificationOf, type Person } from './verification';

const person: Person = {
  fullName: 'Ben Knowles',
  ethnic: 'Asian',
  gender: 0,
  birthday: new Date(1990, 3, 12),
  country: 'BS',
  area: 'Abaco',
  city: 'Marsh Harbour',
  zipCode: '',
  streetAddress: '1 Bay Street',
  ssn: 'TIN 77',
};
const inUS = { country: 'US', area: 'Florida', zipCode: '33101', ssn: '123456789' };

it.each<[string, Partial<Person>, object]>([
  ['the Bahamas', {}, {}],
  ['the Bahamas without an island', { area: '' }, { area: 'Please select Island.' }],
  ['the United States', inUS, {}],
  [
    'the United States with a number from elsewhere',
    { ...inUS, ssn: '123-45-67' },
    { ssn: 'identity number is in an invalid format.' },
  ],
  [
    'the United States without a state or code',
    { ...inUS, area: '', zipCode: '' },
    { area: 'Please select State.', zipCode: 'Please enter Zip Code.' },
  ],
  ['Guyana, where any code passes', { country: 'GY', area: '', zipCode: '413 A' }, {}],
  ['Jamaica', { country: 'JM', area: '' }, {}],
])('judges an address in %s', (_, told, problems) => {
  const found = Object.entries(problemsOf({ ...person, ...told })).filter(([, text]) => text);
  expect(Object.fromEntries(found)).toEqual(problems);
});

it.each(['Demerara-Mahaica', ''])(
  'finds Guyana’s region %p again in what was sent',
  async (area) => {
    const inGuyana = { ...person, country: 'GY', area, city: 'Georgetown', zipCode: '413 A' };
    const sent = await verificationOf(inGuyana, {});
    expect(sent).toMatchObject({ state: 'Georgetown' });
    expect(regionIn(sent as never)).toBe(area);
  },
);
