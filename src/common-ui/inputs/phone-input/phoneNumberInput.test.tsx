import {
  act,
  fireEvent,
  render,
  screen,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CountryCodeActions, type CountryCode } from '@/core';
import { getCountries } from '@/core/phoneNumbers';
import { setUpStore } from '../../../../tests/store';
import { allCountries } from './allCountries';
import { countryRows, foundRows } from './countryRows';
import { PhoneNumberInput, type PhoneNumberInputProps } from '.';

const served: CountryCode[] = [
  { id: 1, name: 'Bahamas', alpha2Code: 'BS', callingCodes: '+1' },
  { id: 2, name: 'Colombia', alpha2Code: 'CO', callingCodes: '+57' },
  { id: 3, name: 'Curaçao', alpha2Code: 'CW', callingCodes: '+599' },
  { id: 4, name: 'Jamaica', alpha2Code: 'JM', callingCodes: '+1876' },
  { id: 5, name: 'United States', alpha2Code: 'US', callingCodes: '+1' },
];

let calls: string[];
const reports = {
  onChangeText: (digits: string) => calls.push(`text ${digits}`),
  onChangeFormattedText: (number: string) => calls.push(`whole ${number}`),
  onChangeCountry: ({ name }: CountryCode) => calls.push(`country ${name}`),
};
const part = (role: string) => screen.getByTestId(`phone_${role}`);
const type = (text: string) => fireEvent.changeText(part('phone_input'), text);

async function show(properties: PhoneNumberInputProps = {}, listCountryCode = served) {
  calls = [];
  const store = setUpStore();
  store.dispatch(CountryCodeActions.setCountryCode({ listCountryCode }));
  render(
    <Provider store={store}>
      <PhoneNumberInput defaultCode="bs" {...reports} {...properties} />
    </Provider>,
  );
  await act(async () => undefined);
  return store;
}

it.each([
  ['bs', '(242) 555-1234', ['text 2425551234', 'whole +12425551234']],
  ['bs', '+1 242 555 1234', ['text 2425551234', 'whole +12425551234']],
  ['bs', '1-242-555-1234', ['text 2425551234', 'whole +12425551234']],
  ['jm', '18765551234', ['text 5551234', 'whole +18765551234']],
  ['bs', '1242', ['text 1242', 'whole +11242']],
  ['co', '5712345678', ['text 5712345678', 'whole +575712345678']],
  ['bs', '+57 300 1234567', ['country Colombia', 'text 3001234567', 'whole +573001234567']],
  ['bs', '+99 1234', ['text +991234', 'whole +991234']],
  ['bs', '', ['text ', 'whole ']],
])('in %p takes %p as %p', async (defaultCode, text, reported) => {
  await show({ defaultCode });
  type(text);
  expect(calls).toEqual(reported);
});

it('shows a whole number without its calling code', async () => {
  await show({ value: '+12425551234' });
  expect(part('phone_input').props.value).toBe('2425551234');
});

it('empties the number when another country is picked', async () => {
  await show({ value: '2425551234' });
  fireEvent.press(part('country_picker'));
  fireEvent.changeText(screen.getByRole('searchbox'), 'curacao');
  fireEvent.press(screen.getByText('Curaçao +599'));
  expect(calls).toEqual(['text ', 'country Curaçao']);
  await waitForElementToBeRemoved(() => screen.queryByRole('searchbox'));
  expect(part('dial_code')).toHaveTextContent('+599');
});

it.each([{ disabled: true }, { status: 'readonly' }, { enablePickCallingCode: false }])(
  'keeps its country with %p',
  async (lock) => {
    await show(lock);
    fireEvent.press(part('country_picker'));
    expect(screen.queryByRole('searchbox')).toBeNull();
    type('+57 300 1234567');
    expect(calls.join()).not.toContain('Colombia');
  },
);

it('goes by what the platform tells of its countries, also when that comes late', async () => {
  const store = await show({}, []);
  expect(part('dial_code')).toHaveTextContent('+1');
  const listCountryCode = [{ alpha2Code: 'BS', callingCodes: '+1242' }];
  act(() => void store.dispatch(CountryCodeActions.setCountryCode({ listCountryCode })));
  expect(part('dial_code')).toHaveTextContent('+1242');
});

it('tells its caller of the country that it starts with, and again when the platform knows better', async () => {
  const store = await show({ firstUpdateChangeCountry: true }, []);
  const listCountryCode = [{ id: 9, name: 'The Bahamas', alpha2Code: 'BS', callingCodes: '+1242' }];
  const tell = () =>
    act(() => void store.dispatch(CountryCodeActions.setCountryCode({ listCountryCode })));
  tell();
  tell();
  expect(calls).toEqual(['country Bahamas', 'country The Bahamas']);
});

it('keeps the calling code that a number was entered with', async () => {
  const store = await show({}, []);
  type('2425551234');
  const listCountryCode = [{ alpha2Code: 'BS', callingCodes: '+1242' }];
  act(() => void store.dispatch(CountryCodeActions.setCountryCode({ listCountryCode })));
  expect(calls).toEqual(['text 2425551234', 'whole +12425551234']);
  expect(part('dial_code')).toHaveTextContent('+1');
});

it('has a name and a calling code for every country until then', () => {
  expect(allCountries.map(({ alpha2Code }) => alpha2Code).sort()).toEqual(getCountries().sort());
  expect(allCountries).toContainEqual({ name: 'Vietnam', alpha2Code: 'VN', callingCodes: '+84' });
});

it.each([
  ['', undefined, 'Bahamas, Colombia, Curaçao, Jamaica, United States'],
  ['', served[3], 'Jamaica (chosen), Bahamas, Colombia, Curaçao, United States'],
  ['+1', { alpha2Code: 'US' }, 'United States (chosen), Bahamas, Jamaica'],
  ['Curacao ', served[3], 'Curaçao'],
  ['us', undefined, 'United States'],
  ['+1242', undefined, 'Bahamas, United States'],
  ['xyz', served[3], ''],
])('finds by %p, with %p chosen: %p', (keyword, chosen, found) => {
  const rows = foundRows(countryRows(served), keyword, chosen);
  const names = rows.map(({ name, isSelected }) => `${name}${isSelected ? ' (chosen)' : ''}`);
  expect(names.join(', ')).toBe(found);
});

it('can be cleared also where a form leads back to it at once', async () => {
  await show({ value: '2425551' });
  const field = part('phone_input');
  fireEvent(field, 'focus');
  act(() => {
    fireEvent(field, 'blur');
    fireEvent(field, 'focus');
  });
  fireEvent.press(part('clear_button'));
  expect(calls).toEqual(['text ', 'whole ']);
});
