import { useEffect } from 'react';
import { TextInput, type TextInputProps } from '../text-input';
import { messagesInSheet } from './rules';
import { type CheckedPassword, usePasswordCheck } from './usePasswordCheck';

type PasswordCheckListBottomSheetProps = Omit<TextInputProps, 'status' | 'messageError' | 'value'> &
  CheckedPassword;

/**
 * `PasswordCheckList` for the forms within a sheet: it names the one thing that is wrong. `isInvalidPassword`
 * hears how the password is when the field is first shown, and whenever its message changes.
 */
export function PasswordCheckListBottomSheet({
  rules,
  messages = messagesInSheet(),
  minLength,
  maxLength,
  specialChar,
  matchValue,
  oldValue,
  showCustomMessage,
  startChecking = false,
  isInvalidPassword,
  ...field
}: PasswordCheckListBottomSheetProps) {
  const limits = { minLength, maxLength, specialChar, matchValue, oldValue, showCustomMessage };
  const message = usePasswordCheck({ value: field.value, rules, messages, ...limits }, true);
  useEffect(() => isInvalidPassword?.(message !== ''), [message, isInvalidPassword]);
  const messageError = startChecking ? message : '';
  return (
    <TextInput
      autoCapitalize="none"
      {...field}
      status={messageError ? 'error' : 'normal'}
      messageError={messageError}
    />
  );
}
