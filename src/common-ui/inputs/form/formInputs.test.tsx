import { useEffect, type ReactElement } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setUpStore } from '../../../../tests/store';
import { DateTimePicker, TimePicker } from '../../date-time';
import { AmountInput } from '../amount-input';
import { MemoInput } from '../memo-input';
import { PasswordCheckList } from '../password-check-list';
import { PhoneNumberInput } from '../phone-input';
import { TextInput } from '../text-input';
import { TextInputBase } from '../text-input-base';
import { useField, useForm, type Form } from '.';

type Field<Value> = ReturnType<typeof useField<{ it: Value }, 'it'>>;
type Draw<Value> = (input: Field<Value>['input'], field: Field<Value>) => ReactElement;
type Kind = { draw: Draw<unknown>; start: unknown; enter: () => void; entered: unknown };

const type = (text: string, testID: string) => () =>
  fireEvent.changeText(screen.getByTestId(testID), text);
const press = (testID: string) => {
  const button = screen.queryByTestId(testID);
  if (button) fireEvent.press(button);
};
const pick = (field: string) => () => {
  press(field);
  press('it_picker_drawer_done_button');
};

const typed = (draw: Draw<string>, entered: string, testID = 'it', text = entered) =>
  ({ draw, start: '', enter: type(text, testID), entered }) as unknown as Kind;
const picked = (draw: Draw<Date | undefined>, field: string) =>
  ({ draw, enter: pick(field), entered: expect.any(Date) }) as unknown as Kind;

const kinds: [string, Kind][] = [
  ['text', typed((input) => <TextInputBase {...input} testID="it" />, 'Ann')],
  ['an older text', typed((input) => <TextInput {...input} testID="it" />, 'Ann')],
  ['a memo', typed((input) => <MemoInput {...input} testID="it" />, 'Thanks')],
  ['a password', typed((input) => <PasswordCheckList {...input} testID="it" />, 'Passw0rd!')],
  [
    'a phone number',
    typed((input) => <PhoneNumberInput {...input} testID="it" />, '2425551', 'it_phone_input'),
  ],
  [
    'an amount',
    typed(
      (_, { amountInput }) => <AmountInput {...amountInput} testID="it" />,
      '1234.56',
      'it_text_input_amount',
      '1,234.56',
    ),
  ],
  ['a date', picked((input) => <DateTimePicker {...input} testID="it" />, 'it_press')],
  ['a time', picked((input) => <TimePicker {...input} testID="it" />, 'it_time_picker')],
];

const problem = 'Please enter something else.';
let form: Form<{ it: unknown }>;

function Sample({ kind, onSubmit }: { kind: Kind; onSubmit: () => unknown }) {
  const own = useForm({
    initial: { it: kind.start },
    validate: ({ it: value }) => ({ it: value === kind.start && problem }),
    onSubmit,
  });
  useEffect(() => {
    form = own;
  });
  const field = useField(own, 'it');
  return kind.draw(field.input, field);
}

it.each(kinds)('%s fits a form as it is', async (_name, kind) => {
  const { start, enter, entered } = kind;
  render(
    <Provider store={setUpStore()}>
      <Sample kind={kind} onSubmit={() => new Promise(() => undefined)} />
    </Provider>,
  );
  await act(async () => form.submit());
  expect(screen.getByText(problem)).toBeOnTheScreen();
  enter();
  expect(form.get().values.it).toEqual(entered);
  expect(screen.queryByText(problem)).toBeNull();

  // While it's under way, nothing can be entered.
  await act(async () => form.submit());
  await act(async () => form.set('it', start));
  enter();
  expect(form.get().values.it).toBe(start);
});
