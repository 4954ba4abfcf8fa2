import { useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KeyboardNumeric } from '.';
import { keySize } from './keys';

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

type Finger = { identifier: number; pageX: number; pageY: number };

/** What a phone tells `key` of fingers that come down or go up. */
function tell(
  key: string,
  type: 'touchStart' | 'touchEnd',
  changedTouches: Finger[],
  rest: object = {},
) {
  const nativeEvent = {
    ...changedTouches[0],
    locationX: 20,
    locationY: 10,
    changedTouches,
    ...rest,
  };
  if (type === 'touchEnd') fireEvent(keyOf(key), 'press', { nativeEvent });
  fireEvent(keyOf(key), type, { nativeEvent });
}

test('on Android, which tells the first key of all fingers, each enters the digit that it lies on', () => {
  const reported = renderEntry();
  const [first, second] = [
    { identifier: 0, pageX: 20, pageY: 10 },
    { identifier: 1, pageX: 20 + keySize.width, pageY: 20 + keySize.height },
  ];
  tell('1', 'touchStart', [first], { touches: [first] });
  tell('1', 'touchStart', [second], { touches: [first, second] });
  tell('1', 'touchEnd', [first]);
  tell('1', 'touchEnd', [second]);
  tell('3', 'touchStart', [first], { touches: [first] });
  tell('3', 'touchEnd', [{ ...first, pageX: 90 }]);
  expect(reported).toEqual(['1', '15']);
});

test('on an iPhone two fingers that come and go at once enter a digit each', () => {
  const reported = renderEntry();
  const both = [
    { identifier: 0, pageX: 20, pageY: 10 },
    { identifier: 1, pageX: 300, pageY: 10 },
  ];
  ['1', '3'].forEach((key, index) =>
    tell(key, 'touchStart', both, { targetTouches: both.slice(index, index + 1), touches: both }),
  );
  ['1', '3'].forEach((key) => tell(key, 'touchEnd', both));
  expect(reported).toEqual(['1', '13']);
});
