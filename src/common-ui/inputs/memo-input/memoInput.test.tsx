import { fireEvent, render, screen } from '@testing-library/react-native';
import { simulate } from '@/platform/simulation';
import { MemoInput } from '.';

it('comes up above the keyboard, unless its screen sees to that', () => {
  simulate({ keyboardHeight: 300 });
  const scrollToFocusedInput = jest.fn();
  const scrollViewRef = {
    current: { scrollToFocusedInput, scrollTo: jest.fn(), scrollToEnd: jest.fn() },
  };
  const memo = (onFocus?: () => void) => (
    <MemoInput
      testID="memo"
      autoScrollToInputWhenFocused
      scrollViewRef={scrollViewRef}
      onFocus={onFocus}
    />
  );
  const { rerender } = render(memo());
  fireEvent(screen.getByTestId('memo'), 'focus');
  expect(scrollToFocusedInput).toHaveBeenCalledWith(expect.anything(), 300);
  const onFocus = jest.fn();
  rerender(memo(onFocus));
  fireEvent(screen.getByTestId('memo'), 'focus');
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(scrollToFocusedInput).toHaveBeenCalledTimes(1);
});
