import { useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AmountInput, type AmountInputProps } from '.';
import { readAmount } from './amount';

jest.useFakeTimers();

let reported: (string | null)[];
type Properties = Partial<AmountInputProps>;
function Entry({ value, ...rest }: Properties) {
  const [amount, setAmount] = useState(value);
  return (
    <AmountInput
      testID="amount"
      currency="BSD"
      value={amount}
      onChangeValue={(next) => {
        reported.push(next);
        setAmount(next);
      }}
      {...rest}
    />
  );
}

const field = () => screen.getByTestId('amount_text_input_amount');
const shown = () => field().props.value;
const change = (text: string) => fireEvent.changeText(field(), text);
/** As from the keyboard: one character more or less each time, with time for a drawing in between. */
function press(keys: string) {
  for (const key of keys) {
    change(key === '<' ? shown().slice(0, -1) : shown() + key);
    jest.advanceTimersByTime(400);
  }
}

const open = (properties: Properties = {}) => {
  reported = [];
  render(<Entry {...properties} />);
};

it('takes digits as a till does', () => {
  open();
  press('507');
  expect(reported).toEqual(['0.05', '0.50', '5.07']);
  press('0000000000000');
  // Eighteen characters are the most that is shown.
  expect(shown()).toBe('507,000,000,000.00');
  press('<');
  expect(shown()).toBe('50,700,000,000.00');
});

it('drops no digit when keys are pressed faster than it is drawn', () => {
  open();
  // A busy phone takes its time over a drawing: here none comes before the last key.
  act(() => {
    for (const text of ['5', '50', '507']) {
      change(text);
      jest.advanceTimersByTime(2000);
    }
  });
  expect(reported).toEqual(['0.05', '0.50', '5.07']);
});

it('drops none either when the program is busy after the drawing', () => {
  open();
  for (const text of ['5', '50', '507']) {
    change(text);
    jest.setSystemTime(Date.now() + 2000);
  }
  expect(reported).toEqual(['0.05', '0.50', '5.07']);
});

it.each<[string, Properties, (string | null)[]]>([
  ['0.05', {}, ['0.00']],
  ['0.05', { rightlabel: 'Max' }, ['']],
])('leaves %p with %p as %p after its last digit', (value, properties, expected) => {
  open({ value, ...properties });
  press('<');
  expect(reported).toEqual(expected);
});

it('types whole amounts where no decimals are wanted', () => {
  open({ forceDecimalDigits: false });
  press('1500');
  expect(shown()).toBe('1,500');
  press('<<<<');
  expect(reported.at(-1)).toBe('0');
  change('12.50');
  expect(reported.at(-1)).toBe('0');
  press('20.00');
  expect(shown()).toBe('20');
  press('<5');
  expect(shown()).toBe('25');
  press('.00');
  fireEvent(field(), 'focus');
  fireEvent.press(screen.getByTestId('amount_text_input_icon'));
  press('30');
  expect(shown()).toBe('30');
});

it.each<[pasted: string, amount: string | undefined]>([
  ['100', '100.00'],
  ['12.5', '12.50'],
  ['BSD 1,234.56', '1234.56'],
  ['$1,234', '1234.00'],
  ['1.234,56 €', '1234.56'],
  ['12,50', '12.50'],
  ['1 234 567,8', '1234567.80'],
  ['12.500', '12.50'],
  ['1.234', undefined],
  ['12.345', undefined],
  ['-12.50', undefined],
  ['12.50 7.50', undefined],
  ['9,999,999,999,999,999', undefined],
])('takes the pasted %p as %p, without losing a cent', (pasted, amount) => {
  open({ value: '7.00' });
  change(`7.00${pasted}`);
  expect(reported).toEqual(amount ? [amount] : []);
});

it.each([
  ['10.00', '20', '20.00'],
  ['75.00', '75', '75.00'],
  ['120.00', '10', '10.00'],
  ['1,234.00', '1,234', '1234.00'],
  // Whoever has selected all and types goes on as at a till.
  ['75.00', '7', '0.07'],
])('over %p, %p is %p', (before, entered, amount) => {
  open({ value: before.replace(',', '') });
  change(entered);
  expect(reported).toEqual([amount]);
});

it.each<[before: string, pasted: string, amount: string, properties?: Properties]>([
  ['', '5', '5.00'],
  ['50.00', '5', '5.00'],
  ['12.50', '12.5', '12.50'],
  ['7', '750', '750', { forceDecimalDigits: false }],
])('over the selected %p, a browser pastes %p as %p', (value, pasted, amount, properties = {}) => {
  open({ value, ...properties });
  const selection = { start: 0, end: value.length };
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection } });
  const nativeEvent = { text: pasted, inputType: 'insertFromPaste' };
  fireEvent(field(), 'change', { nativeEvent });
  change(pasted);
  expect(reported).toEqual([amount]);
});

it('takes an amount for a pasted one once what was typed before it has been drawn', () => {
  open();
  press('2');
  change('20');
  expect(reported).toEqual(['0.02', '20.00']);
});

it('does so, too, where what was typed shows as nothing', () => {
  const amounts: number[] = [];
  function MoveMoney() {
    const [amount, setAmount] = useState(0);
    const take = (next: string | null) => {
      amounts.push(Number(next));
      setAmount(Number(next));
    };
    return <AmountInput testID="amount" value={amount} onChangeValue={take} />;
  }
  render(<MoveMoney />);
  press('0');
  change('50');
  expect(amounts).toEqual([0, 50]);
});

it.each<[AmountInputProps['value'], string]>([
  [0, ''],
  ['0.00', '0.00'],
  [1234.5, '1,234.50'],
  [2761352.690000001, '2,761,352.69'],
  ['none', ''],
  [null, ''],
])('shows %p as %p', (value, text) => {
  open({ value });
  expect(shown()).toBe(text);
});

it('tells what it shows beside the amount, whose decimal mark is always a point', () => {
  const onChangeText = jest.fn();
  open({ value: '123.45', delimiter: '.', separator: ',', onChangeText });
  press('6');
  expect(onChangeText.mock.calls).toEqual([['123,45'], ['1.234,56']]);
  expect(reported).toEqual(['1234.56']);
});

it('reads no amount where there is none', () => {
  expect(['', 'BSD', '.', '1.2.3', '1,23,4'].map(readAmount)).toEqual(Array(5).fill(undefined));
});

it('ignores an amount outside its bounds, and every key while it is locked', () => {
  open({ maxValue: 10 });
  press('999999');
  expect(shown()).toBe('9.99');
  screen.unmount();
  open({ value: '5', status: 'readOnly' });
  expect(field().props.editable).toBe(false);
});
