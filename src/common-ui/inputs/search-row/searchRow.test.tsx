import { useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchBar } from '../search-bar';
import { SearchRow } from '.';

const told = jest.fn();
function Row({ start = '' }) {
  const [text, setText] = useState(start);
  return (
    <SearchRow
      testID="row"
      textInput={text}
      setTextInput={setText}
      onSearch={(searched) => told('search', searched)}
      onCancel={(left) => told('cancel', left)}
      onClear={(isFocused) => told('clear', isFocused)}
    />
  );
}
const field = () => screen.getByTestId('row/input');
beforeEach(() => told.mockClear());

it('searches on submit, and takes a field that is left without one as cancelled', () => {
  render(<Row />);
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'tea');
  fireEvent(field(), 'submitEditing');
  fireEvent(field(), 'blur');
  expect(told.mock.calls).toEqual([['search', 'tea']]);

  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'teas');
  fireEvent(field(), 'blur');
  expect(told.mock.calls.slice(1)).toEqual([['cancel', 'teas']]);
});

it('tells of an emptied field whether somebody is in it', () => {
  render(<Row start="tea" />);
  fireEvent.press(screen.getByTestId('row/input_clear_button'));
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 't');
  fireEvent.changeText(field(), '');
  expect(told.mock.calls).toEqual([
    ['clear', false],
    ['clear', true],
  ]);
});

it('shows what is typed at once, and what its caller imposes whenever that changes', () => {
  const { rerender } = render(<SearchBar editable testID="search" value="tea" />);
  const text = () => screen.getByTestId('search').props.value;
  fireEvent.changeText(screen.getByTestId('search'), 'teas');
  expect(text()).toBe('teas');
  rerender(<SearchBar editable testID="search" />);
  expect(text()).toBe('teas');
  rerender(<SearchBar editable testID="search" value="" />);
  expect(text()).toBe('');
});

it('is one button where it only leads to a search', () => {
  const open = jest.fn();
  render(<SearchBar onBodyPress={open} placeholder="Search stores" />);
  fireEvent.press(screen.getByRole('button'));
  expect(open).toHaveBeenCalled();
});
