import type { ReactNode } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Layer, LayerHost } from '../../modal';
import { TextInputBase, type FieldStatus, type NativeField, type TextInputBaseProps } from '.';

const field = (testID = 'name') => screen.getByTestId(testID);
function watchFocus() {
  const focus = jest.fn();
  const watch = (native: NativeField | null) => {
    if (native) native.focus = focus;
  };
  return [focus, watch] as const;
}
const Named = (properties: TextInputBaseProps) => <TextInputBase testID="name" {...properties} />;

it.each<[FieldStatus | 'ReadOnly', boolean]>([
  ['Normal', true],
  ['Error', true],
  ['Disabled', false],
  ['Readonly', false],
  ['ReadOnly', true],
])('can be typed in with the status %p: %p', (status, isEditable) => {
  render(<Named status={status as FieldStatus} />);
  expect(field().props.editable).toBe(isEditable);
});

it('offers to clear a text while it is typed, and tells of the empty text first', () => {
  const calls: string[] = [];
  const handlers = {
    onChangeText: (text: string) => calls.push(`text "${text}"`),
    onClearButtonPress: () => calls.push('clear'),
  };
  const { rerender } = render(<Named value="Ann" {...handlers} />);
  expect(screen.queryByTestId('name_clear_button')).toBeNull();
  fireEvent(field(), 'focus');
  fireEvent.press(screen.getByTestId('name_clear_button'));
  expect(calls).toEqual(['text ""', 'clear']);
  rerender(<Named value="" {...handlers} />);
  expect(screen.queryByTestId('name_clear_button')).toBeNull();
});

it('lets a screen reader say the label together with what is wrong', () => {
  render(
    <TextInputBase.WithLabel
      label="Email"
      status="Error"
      messageError="Please enter your email."
      messageDescription="We never share it."
    />,
  );
  const { props } = screen.getByLabelText('Email');
  expect(props.accessibilityHint).toBe('Please enter your email.');
  expect(props['aria-invalid']).toBe(true);
  const lines = screen.getAllByText(/\.$/).map(({ props: { children } }) => children[0]);
  expect(lines).toEqual(['Please enter your email.', 'We never share it.']);
});

it('styles the box and the words of each message on their own', () => {
  const kinds = ['Error', 'Success', 'Description'] as const;
  const styles = kinds.flatMap((kind, index) => [
    [`message${kind}`, kind],
    [`message${kind}ContentStyle`, { padding: index }],
    [`message${kind}TextStyle`, { letterSpacing: index }],
  ]);
  render(<Named {...(Object.fromEntries(styles) as TextInputBaseProps)} />);
  kinds.forEach((kind, index) => {
    const words = screen.getByText(kind);
    expect(words).toHaveStyle({ letterSpacing: index });
    expect(words.parent?.parent?.parent).toHaveStyle({ padding: index });
  });
});

it('opens a choice unless it is locked', () => {
  const open = jest.fn();
  const dropdown = (isLocked?: boolean) => (
    <TextInputBase.Dropdown testID="country" onPressCallback={open} editable={isLocked} />
  );
  const { rerender } = render(dropdown());
  fireEvent.press(screen.getByTestId('country_button'));
  rerender(dropdown(true));
  fireEvent.press(screen.getByTestId('country_button'));
  rerender(<TextInputBase.Dropdown testID="country" onPressCallback={open} readOnly />);
  fireEvent.press(screen.getByTestId('country_button'));
  expect(open).toHaveBeenCalledTimes(1);
});

it('gives a form no place to go to where nothing can be chosen', () => {
  const place = jest.fn();
  const { rerender } = render(<TextInputBase.Dropdown getInputRef={place} status="Readonly" />);
  expect(place).not.toHaveBeenCalledWith(expect.anything());
  rerender(<TextInputBase.Dropdown key="free" getInputRef={place} />);
  expect(place).toHaveBeenCalledWith(expect.anything());
});

it('takes the focus a moment after it was asked to, unless that has changed by then', () => {
  jest.useFakeTimers();
  const [focus, watch] = watchFocus();
  const form = (isAsked: boolean) => (
    <>
      <Named autoFocus={isAsked} getInputRef={watch} />
      <TextInputBase testID="other" />
    </>
  );
  const { rerender } = render(form(true));
  act(() => void jest.advanceTimersByTime(799));
  expect(focus).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(1));
  expect(focus).toHaveBeenCalledTimes(1);

  rerender(form(false));
  rerender(form(true));
  rerender(form(false));
  act(() => void jest.advanceTimersByTime(800));
  expect(focus).toHaveBeenCalledTimes(1);

  rerender(form(true));
  fireEvent(field('other'), 'focus');
  act(() => void jest.advanceTimersByTime(800));
  expect(focus).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('takes no focus where something has come to lie above it meanwhile', () => {
  jest.useFakeTimers();
  const [focus, watch] = watchFocus();
  const form = (cover?: ReactNode) => (
    <LayerHost>
      <Named autoFocus getInputRef={watch} />
      {cover}
    </LayerHost>
  );
  const { rerender } = render(form());
  rerender(form(<Layer>{null}</Layer>));
  act(() => void jest.advanceTimersByTime(800));
  expect(focus).not.toHaveBeenCalled();
  jest.useRealTimers();
});
