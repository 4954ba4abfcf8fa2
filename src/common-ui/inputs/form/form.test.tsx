import { useEffect, useLayoutEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { keyboard } from '@/platform/keyboard';
import { simulate } from '@/platform/simulation';
import { KeepInSight } from '../../frame/sight';
import { Text } from '../../text';
import { TextInputBase } from '../text-input-base';
import { FormButton, FormField, useForm, type Form } from '.';

type Name = 'field0' | 'field1' | 'field2' | 'field3' | 'field7';
type Values = Record<Name, string>;
const names = Array.from({ length: 20 }, (_, index) => `field${index}` as Name);
const initial = Object.fromEntries(names.map((name) => [name, ''])) as Values;

const drawings: Record<string, number> = {};
const count = (name: string) => (drawings[name] = (drawings[name] ?? 0) + 1);
const drawnSince = async (change: () => void | Promise<void>) => {
  const before = { ...drawings };
  await act(async () => change());
  return Object.keys(drawings).filter((name) => drawings[name] !== before[name]);
};

let form: Form<Values>;
let onSubmit: jest.Mock;

function Twenty() {
  const own = useForm({
    initial,
    validate: ({ field0, field7 }) => ({
      field0: !field0 && 'Please enter your name.',
      field7: field7 === 'bad' && 'Please enter a number.',
    }),
    onSubmit: (values) => onSubmit(values),
  });
  useEffect(() => {
    form = own;
  });
  count('form');
  return names.map((name) => (
    <FormField key={name} form={own} name={name}>
      {({ input }) => {
        count(name);
        return <TextInputBase testID={name} {...input} />;
      }}
    </FormField>
  ));
}

const field = (name: string) => screen.getByTestId(name);

const keepInSight = jest.fn();

beforeEach(() => {
  onSubmit = jest.fn();
  render(
    <KeepInSight value={keepInSight}>
      <Twenty />
    </KeepInSight>,
  );
});

it('draws only the field that is typed in', async () => {
  expect(await drawnSince(() => fireEvent.changeText(field('field3'), 'a'))).toEqual(['field3']);
  expect(field('field3').props.value).toBe('a');
  // The error of an untouched field is known, not shown.
  expect(await drawnSince(() => fireEvent.changeText(field('field7'), 'bad'))).toEqual(['field7']);
  expect(screen.queryByText('Please enter a number.')).toBeNull();
  fireEvent(field('field7'), 'blur');
  expect(screen.getByText('Please enter a number.')).toBeTruthy();
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Please enter a number.');
});

it('shows a field also once what is said of the one before has pushed it down', async () => {
  const messages: boolean[] = [];
  keepInSight.mockImplementation(() =>
    messages.push(!!screen.queryByText('Please enter your name.')),
  );
  // As one touch does it, before anything is drawn.
  act(() => {
    fireEvent(field('field0'), 'blur');
    fireEvent(field('field1'), 'focus');
  });
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(messages.at(-1)).toBe(true);
});

it('hands over only what is valid, and once at a time', async () => {
  await act(async () => form.submit());
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByText('Please enter your name.')).toBeTruthy();

  let answer = () => {};
  onSubmit.mockReturnValue(new Promise<void>((resolve) => (answer = resolve)));
  fireEvent.changeText(field('field0'), 'Ann');
  await act(async () => {
    form.submit();
    form.submit();
  });
  expect(onSubmit.mock.calls).toEqual([[{ ...initial, field0: 'Ann' }]]);
  expect(field('field0').props.editable).toBe(false);
  await act(async () => answer());
  expect(field('field0').props.editable).toBe(true);
});

it('shows what the server refuses until that field is changed', () => {
  act(() => form.refuse('field2', 'This name is taken.'));
  fireEvent.changeText(field('field1'), 'x');
  expect(screen.getByText('This name is taken.')).toBeTruthy();
  fireEvent.changeText(field('field2'), 'x');
  expect(screen.queryByText('This name is taken.')).toBeNull();
});

describe('a form whose owner learns more while it is filled', () => {
  type Payment = { amount: string; memo: string; day: string };
  let payment: Form<Payment>;
  const gone = jest.fn();
  const place = (name: keyof Payment) => payment.place(name, { focus: () => gone(name) });

  function Payments({ balance = 0, amount = '', memo = '' }) {
    const own = useForm<Payment>({
      initial: { amount, memo, day: '' },
      validate: (values) => ({
        amount: Number(values.amount) > balance && 'Insufficient fund to proceed.',
        day: !values.day && 'Please choose a day.',
      }),
      onSubmit() {
        own.refuse('memo', 'Too many words.');
      },
    });
    useEffect(() => {
      payment = own;
    });
    return (
      <FormField form={own} name="amount" isJudgedAtOnce>
        {({ input }) => <TextInputBase testID="amount" {...input} />}
      </FormField>
    );
  }
  const isShown = () => screen.queryByText('Insufficient fund to proceed.') !== null;

  beforeEach(() => {
    gone.mockClear();
    simulate({ keyboardHeight: 0 });
  });

  it('judges an entry again when what it depends on has changed', () => {
    render(<Payments balance={10} />);
    fireEvent.changeText(field('amount'), '20');
    expect(isShown()).toBe(true);
    screen.rerender(<Payments balance={50} />);
    expect(isShown()).toBe(false);
    screen.rerender(<Payments balance={15} />);
    expect(isShown()).toBe(true);
  });

  it('fills in what comes late, but never over what was typed', () => {
    render(<Payments />);
    fireEvent.changeText(field('amount'), '7');
    screen.rerender(<Payments amount="20" memo="For May" />);
    expect(payment.get().values).toEqual({ amount: '7', memo: 'For May', day: '' });
  });

  it('goes to the first field that is wrong, and back to one that the server refuses', async () => {
    render(<Payments />);
    (['amount', 'memo'] as const).forEach(place);
    payment.place('day', { focus: () => gone('day'), isFocused: () => true });
    const dismiss = jest.spyOn(keyboard, 'dismiss').mockImplementation(() => gone('out'));
    await act(async () => payment.submit());
    // Who is in that field already is led to it all the same.
    expect(gone.mock.calls).toEqual([['out'], ['day']]);
    act(() => payment.set('day', 'Monday'));
    await act(async () => payment.submit());
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    // To any other field, the keyboard stays up.
    expect(gone.mock.calls.slice(2)).toEqual([['memo']]);
    dismiss.mockRestore();
    // So it does where a popup has told of it first.
    act(() => payment.refuse('amount', 'Too much.'));
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(gone.mock.lastCall).toEqual(['amount']);
  });

  it.each([
    ['next', 300, 'memo'],
    ['enter', 0, 'day'],
  ])('takes the return key as %p where the keyboard covers %p', (_key, keyboardHeight, to) => {
    simulate({ keyboardHeight });
    render(<Payments />);
    (['amount', 'memo', 'day'] as const).forEach(place);
    fireEvent(field('amount'), 'submitEditing');
    expect(gone.mock.calls).toEqual([[to]]);
  });
});

it('is sent once where it is asked to between a drawing and what follows on that', async () => {
  onSubmit.mockReturnValue(new Promise(() => undefined));
  function Owner() {
    const own = useForm({ initial: { amount: '20' }, onSubmit });
    const [isPressed, setPressed] = useState(false);
    useLayoutEffect(() => {
      if (isPressed) own.submit();
    }, [isPressed, own]);
    const press = () => {
      own.submit();
      setPressed(true);
    };
    return <Text onPress={press}>Next</Text>;
  }
  render(<Owner />);
  await act(async () => void fireEvent.press(screen.getByText('Next')));
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

describe('a choice that a busy phone hands over together with what sends the form', () => {
  const balances = { old: 50, rich: 50, poor: 10, blocked: 50 };
  const sent = jest.fn();

  function Payment({ leave }: { leave: () => void }) {
    const [card, choose] = useState<keyof typeof balances>('old');
    const own = useForm({
      initial: { amount: '20' },
      validate: ({ amount }) => ({ amount: Number(amount) > balances[card] && 'Too much.' }),
      onSubmit: ({ amount }) => sent(card, amount),
    });
    return (
      <>
        {(['rich', 'poor', 'blocked'] as const).map((other) => (
          <Text key={other} onPress={() => choose(other)}>
            {other}
          </Text>
        ))}
        <Text onPress={leave}>leave</Text>
        <FormField form={own} name="amount">
          {({ input }) => <TextInputBase testID="amount" {...input} />}
        </FormField>
        <FormButton form={own} text="Next" disabled={card === 'blocked'} />
      </>
    );
  }
  function Screen() {
    const [isOpen, setOpen] = useState(true);
    return isOpen && <Payment leave={() => setOpen(false)} />;
  }
  const ways = {
    button: () => fireEvent.press(screen.getByText('Next')),
    'return key': () => fireEvent(field('amount'), 'submitEditing'),
  };

  beforeEach(() => {
    sent.mockClear();
    simulate({ keyboardHeight: 0 });
    render(<Screen />);
  });

  it.each([
    ['button', 'rich', [['rich', '20']]],
    ['return key', 'rich', [['rich', '20']]],
    ['button', 'poor', []],
    ['button', 'blocked', []],
    ['return key', 'blocked', []],
    ['button', 'leave', []],
  ] as const)('counts before the %s: %s sends %j', async (way, choice, expected) => {
    await act(async () => {
      fireEvent.press(screen.getByText(choice));
      ways[way]();
      ways[way]();
    });
    expect(sent.mock.calls).toEqual(expected);
    expect(screen.queryByText('Too much.') !== null).toBe(choice === 'poor');
  });
});
