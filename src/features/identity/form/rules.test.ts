import { chosenBefore } from './rules';

const states = [
  { name: 'Virginia', alpha2Code: 'VA' },
  { name: 'Washington', alpha2Code: 'WA' },
  { name: 'West Virginia', alpha2Code: 'WV' },
];

it.each([
  ['virginia', 'Virginia'],
  ['WV', 'West Virginia'],
  ['Wash', 'Washington'],
  ['Texas', undefined],
  ['', undefined],
])('takes %p that was sent before for %p', (before, name) => {
  const found = chosenBefore(states, before, (state) => [state.name, state.alpha2Code]);
  expect(found?.name).toBe(name);
});
