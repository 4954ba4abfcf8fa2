import { useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KeyboardNumeric } from '.';

test.each([
  ['1', '12', '121'],
  ['1', '1234', undefined],
  ['delete', '1234', '123'],
  ['delete', '', ''],
  ['', '12', undefined],
])('the key "%s" makes %j into %j', (key, value, expected) => {
  const onChangeText = jest.fn();
  const keypad = (disabled: boolean) => (
    <KeyboardNumeric
      testID="keys"
      value={value}
      maxLength={4}
      disabled={disabled}
      onChangeText={onChangeText}
    />
  );
  render(keypad(false));
  const press = () => fireEvent.press(screen.getByTestId(`keys_${key}`));
  press();
  expect(onChangeText.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
  screen.rerender(keypad(true));
  press();
  expect(onChangeText).toHaveBeenCalledTimes(expected === undefined ? 0 : 1);
});

function renderEntry() {
  const reported: string[] = [];
  function Entry() {
    const [value, setValue] = useState('');
    function report(text: string) {
      reported.push(text);
      setValue(text);
    }
    return <KeyboardNumeric testID="keys" value={value} maxLength={4} onChangeText={report} />;
  }
  render(<Entry />);
  return reported;
}
const keyOf = (key: string) => screen.getByTestId(`keys_${key}`);

test('digits pressed before the first one shows are all taken, and none beyond the length', () => {
  const reported = renderEntry();
  act(() => ['1', '2', '3', '4', '5'].forEach((key) => fireEvent.press(keyOf(key))));
  expect(reported).toEqual(['1', '12', '123', '1234']);
});

test('a second thumb that comes down before the first is up enters its digit, and neither does so twice', () => {
  const reported = renderEntry();
  const touch = (identifier: string, timestamp: number, pageX = 0) => ({
    nativeEvent: { identifier, timestamp, pageX, pageY: 0 },
  });
  fireEvent(keyOf('1'), 'touchStart', touch('a', 1));
  fireEvent(keyOf('2'), 'touchStart', touch('b', 2));
  // The phone tells of a press on the first key alone.
  fireEvent(keyOf('1'), 'press', touch('a', 3));
  fireEvent(keyOf('1'), 'touchEnd', touch('a', 3));
  fireEvent(keyOf('2'), 'touchEnd', touch('b', 4));
  fireEvent(keyOf('3'), 'touchStart', touch('a', 5));
  fireEvent(keyOf('3'), 'touchEnd', touch('a', 6, 90));
  expect(reported).toEqual(['1', '12']);
});
