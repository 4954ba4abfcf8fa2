import { fireEvent, render, screen } from '@testing-library/react-native';
import { simulate } from '@/platform/simulation';
import { Button } from '.';

test.each([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ loading: true }, 0],
  [{ loading: true, disabled: false }, 1],
])('with %j it takes %d of one press', (state, presses) => {
  const onPress = jest.fn();
  render(<Button text="Pay" onPress={onPress} {...state} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test.each([
  ['Paying…', 'Paying…'],
  [' ', ' '],
  ['', 'Pay'],
  [undefined, 'Pay'],
])('while loading, the loading text %j is shown as %j', (loadingText, shown) => {
  render(<Button text="Pay" loading loadingText={loadingText} testID="pay" />);
  expect(screen.getByTestId('pay_content_label').props.children[0]).toBe(shown);
  expect(screen.getByTestId('pay_loading_indicator')).toBeOnTheScreen();
});

it.each([
  ['ios', true],
  // It would say nothing else any more, also later.
  ['android', undefined],
] as const)('is busy while loading on %s: %s', (os, isBusy) => {
  simulate({ os });
  render(<Button text="Pay" loading />);
  const { accessibilityState } = screen.getByRole('button').props as {
    accessibilityState?: { busy?: boolean };
  };
  expect(accessibilityState?.busy).toBe(isBusy);
});
