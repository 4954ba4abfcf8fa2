import { StyleSheet } from 'react-native';
import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { simulate } from '@/platform/simulation';
import { AboveKeyboard, Footer } from '.';

const paddingOf = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID).props.style).paddingBottom ?? 0;

it('makes room for the keyboard once, and then none for the bar that lies under it', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
      <AboveKeyboard testID="screen">
        <AboveKeyboard testID="part">
          <Footer testID="footer" keyboardVerticalOffsetExtra={12} />
        </AboveKeyboard>
      </AboveKeyboard>
    </SafeAreaInsetsContext>,
  );
  const paddings = () => ['screen', 'part', 'footer'].map(paddingOf);
  expect(paddings()).toEqual([0, 0, 34]);
  act(() => simulate({ keyboardHeight: 300 }));
  expect(paddings()).toEqual([300, 0, 0]);
  expect(screen.getByTestId('footer')).toHaveStyle({ marginBottom: 12 });
  act(() => simulate({ keyboardHeight: 0 }));
  expect(paddings()).toEqual([0, 0, 34]);
});
