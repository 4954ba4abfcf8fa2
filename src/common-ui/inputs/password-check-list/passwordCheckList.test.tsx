import { render, screen } from '@testing-library/react-native';
import {
  PasswordCheckList,
  PasswordCheckListBottomSheet,
  newPasswordRules,
  type PasswordCheckListProps,
} from '.';
import { defaultMessageErrors, firstFailure, type PasswordRule } from './rules';

const form = defaultMessageErrors().minLength;

it.each<[string, PasswordRule[], string]>([
  ['', ['minLength', 'capital', 'number'], ''],
  ['', newPasswordRules, 'Please enter Password.'],
  ['Aa1#aaaaaaaaaaaaaaaa', newPasswordRules, form],
  ['Aa1#aaaaaaaaaaaaaaa', newPasswordRules, ''],
  ['abcdefgh', newPasswordRules, form],
  ['Abcdefg1', ['specialChar'], form],
  ['Abcdefg 1', ['specialChar'], form],
  ['Abcdefg\\', ['specialChar'], ''],
  ['old', ['oldValue'], defaultMessageErrors().oldValue],
  ['', ['oldValue', 'matchValue'], ''],
])('answers %p checked for %p with %p', (value, rules, message) => {
  expect(firstFailure({ value, rules, oldValue: 'old', matchValue: 'other' })).toBe(message);
});

it('finds the same each time with a pattern that remembers its place', () => {
  const check = { value: 'a-b-c', rules: ['specialChar' as const], specialChar: /-/g };
  expect([1, 2, 3, 4].map(() => firstFailure(check))).toEqual(['', '', '', '']);
});

const isInvalidPassword = jest.fn();
const field = (changed: Partial<PasswordCheckListProps>) => (
  <PasswordCheckList
    testID="password"
    rules={['notEmpty', 'custom']}
    messages={{ notEmpty: 'Please enter it.', custom: 'It is wrong.' }}
    isInvalidPassword={isInvalidPassword}
    {...changed}
  />
);
const isShown = (text: string) => screen.queryByText(text) !== null;

it('tells the screen at once, and the member once checking has started', () => {
  const { rerender } = render(field({ value: '', disabled: true }));
  expect(isInvalidPassword.mock.calls).toEqual([[true]]);
  expect(isShown('Please enter it.')).toBe(false);
  expect(screen.getByTestId('password').props.editable).toBe(false);

  rerender(field({ value: '', disabled: true, startChecking: true }));
  expect(isShown('Please enter it.')).toBe(true);
  expect(screen.getByTestId('password').props.editable).toBe(true);

  rerender(field({ value: 'x', startChecking: true }));
  rerender(field({ value: 'xy', startChecking: true }));
  expect(isInvalidPassword.mock.calls).toEqual([[true], [false]]);
  rerender(field({ value: 'xy', startChecking: true, showCustomMessage: true }));
  expect(isShown('It is wrong.')).toBe(true);
});

it('names within a sheet the one thing that is wrong, and tells the screen of each change', () => {
  isInvalidPassword.mockClear();
  const sheetField = (value: string) => (
    <PasswordCheckListBottomSheet
      {...{ value, isInvalidPassword, rules: newPasswordRules }}
      startChecking
    />
  );
  const { rerender } = render(sheetField('Aa1#'));
  expect(isShown('Please enter at least 8 characters.')).toBe(true);
  rerender(sheetField('Aa1#Aa1#Aa1#Aa1#Aa1#'));
  expect(isShown('Please enter no more than 19 characters.')).toBe(true);
  rerender(sheetField('Aa1#Aa1#'));
  expect(isInvalidPassword.mock.calls).toEqual([[true], [true], [false]]);
});

it('checks nothing where the screen does it itself, and refuses a rule that lacks its value', () => {
  isInvalidPassword.mockClear();
  render(field({ value: '', startChecking: true, notValidationLocal: true }));
  expect(isShown('Please enter it.')).toBe(false);
  expect(isInvalidPassword).not.toHaveBeenCalled();
  const quiet = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(field({ rules: ['matchValue'] }))).toThrow(
    'Must provide a "matchValue" property.',
  );
  quiet.mockRestore();
});
