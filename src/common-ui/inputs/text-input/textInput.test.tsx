import { fireEvent, render, screen } from '@testing-library/react-native';
import { LightTheme } from '../../theme';
import { TextInput, type TextInputProps } from '.';
import { finishedAmount, finishedPoints, typedAmount } from './entries';

it.each([
  ['12', '12'],
  ['12.', '12.'],
  ['12.345', '12.34'],
  ['12,', '12.'],
  ['1,234.56', '1234.56'],
  ['1.234,56', '1234.56'],
])('takes %p, typed or pasted, as %p', (text, taken) => {
  expect(typedAmount(text)).toBe(taken);
});

it.each([
  ['12', '12.00'],
  ['0012.5', '12.50'],
  ['12345678901234567.89', '12345678901234567.89'],
  ['0.00', ''],
  ['.', ''],
  ['', ''],
])('ends the typing of %p with %p', (text, finished) => {
  expect(finishedAmount(text)).toBe(finished);
});

it('leaves points as they are, and nothing for none', () => {
  expect(['150', '0', 'x', ''].map(finishedPoints)).toEqual(['150', '', '', '']);
});

const given = jest.fn();
const handlers: TextInputProps = {
  testID: 'field',
  onChangeText: (text) => given('text', text),
  onClearButtonPress: () => given('clear'),
  onPressCallback: (value) => given('press', value),
};
beforeEach(() => given.mockClear());

it('tells of a clearing before the text is empty', () => {
  render(<TextInput {...handlers} value="Ann" />);
  fireEvent(screen.getByTestId('field'), 'focus');
  fireEvent.press(screen.getByTestId('field_clear_button'));
  expect(given.mock.calls).toEqual([['clear'], ['text', '']]);
});

it('reports the value of a field that is chosen in, unless it is disabled', () => {
  const { rerender } = render(<TextInput {...handlers} variant="datePicker" value="03/25/1990" />);
  fireEvent.press(screen.getByTestId('field_button'));
  rerender(<TextInput {...handlers} variant="datePicker" disabled />);
  fireEvent.press(screen.getByTestId('field_button'));
  expect(given.mock.calls).toEqual([['press', '03/25/1990']]);
});

it('offers the most in the colour of its field’s focus', () => {
  render(<TextInput {...handlers} variant="pointInput" value="150" />);
  const { colors } = LightTheme;
  for (const [event, color] of [
    ['focus', colors.primary],
    ['blur', colors.black60],
  ] as const) {
    fireEvent(screen.getByTestId('field'), event);
    expect(screen.getByText('MAX')).toHaveStyle({ color });
  }
});
