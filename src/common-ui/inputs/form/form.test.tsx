import { useEffect } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInputBase } from '../text-input-base';
import { FormField, useForm, type Form } from '.';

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

beforeEach(() => {
  onSubmit = jest.fn();
  render(<Twenty />);
});

it('draws only the field that is typed in', async () => {
  expect(await drawnSince(() => fireEvent.changeText(field('field3'), 'a'))).toEqual(['field3']);
  expect(field('field3').props.value).toBe('a');
  // The error of an untouched field is known, not shown.
  expect(await drawnSince(() => fireEvent.changeText(field('field7'), 'bad'))).toEqual(['field7']);
  expect(screen.queryByText('Please enter a number.')).toBeNull();
  fireEvent(field('field7'), 'blur');
  expect(screen.getByText('Please enter a number.')).toBeTruthy();
});

it('hands over only what is valid, and once at a time', async () => {
  await act(async () => void (await form.submit()));
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByText('Please enter your name.')).toBeTruthy();

  let answer = () => {};
  onSubmit.mockReturnValue(new Promise<void>((resolve) => (answer = resolve)));
  fireEvent.changeText(field('field0'), 'Ann');
  await act(async () => {
    void form.submit();
    void form.submit();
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
