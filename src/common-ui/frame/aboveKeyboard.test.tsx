import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { simulate } from '@/platform/simulation';
import { HasFoot } from '../helpers/insets';
import { KeyboardNumeric } from '../keypad';
import { keySize } from '../keypad/keys';
import { AboveKeyboard, Content, Footer } from '.';

/** Higher than the room that the keypad leaves on any phone. */
const bar = 100;
const OnPhone = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: bar, left: 0 }}>
    <AboveKeyboard>{children}</AboveKeyboard>
  </SafeAreaInsetsContext>
);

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

it.each([
  ['screen', null, 5 + bar],
  ['screen with a footer', <Footer key="foot" />, 5],
  ['screen with a keypad', <KeyboardNumeric key="foot" value="" />, 5],
])("the end of a %s isn't covered by the device's own bar", (_, foot, expected) => {
  const room = () =>
    StyleSheet.flatten(screen.getByTestId('page').props.contentContainerStyle).paddingBottom;
  const page = (hasTabs: boolean) => (
    <HasFoot value={hasTabs}>
      <OnPhone>
        <Content testID="page" contentContainerStyle={{ paddingBottom: 5 }} />
        {foot}
      </OnPhone>
    </HasFoot>
  );
  render(page(false));
  expect(room()).toBe(expected);
  screen.rerender(page(true));
  expect(room()).toBe(5);
});

it("has the keypad's last row stand above the device's own bar", () => {
  render(
    <OnPhone>
      <KeyboardNumeric value="" testID="keypad" />
    </OnPhone>,
  );
  expect(paddingOf('keypad')).toBeGreaterThanOrEqual(bar + keySize.marginTop);
});
