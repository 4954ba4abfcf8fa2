import type { ReactNode } from 'react';
import { TextInputBase, type TextInputBaseProps } from '../text-input-base';
import { passwordProposal } from './rules';
import { type CheckedPassword, usePasswordCheck } from './usePasswordCheck';

export type PasswordCheckListProps = Omit<TextInputBaseProps, 'value'> &
  CheckedPassword & {
    /** Switches all checking off. */
    notValidationLocal?: boolean;
    disabled?: boolean;
    /** Hides the text. */
    secure?: boolean;
    /** Takes the focus a moment after the field is shown. */
    focus?: boolean;
    /** Stands at the right end, such as a `ShowPasswordButton`. */
    right?: ReactNode;
  };

export function PasswordCheckList({
  rules,
  messages,
  minLength,
  maxLength,
  specialChar,
  matchValue,
  oldValue,
  showCustomMessage,
  value,
  startChecking = false,
  isInvalidPassword,
  notValidationLocal = false,
  disabled = false,
  secure = false,
  focus,
  right,
  ...field
}: PasswordCheckListProps) {
  const limits = { minLength, maxLength, specialChar, matchValue, oldValue, showCustomMessage };
  const message = usePasswordCheck(
    { value, rules, messages, ...limits },
    !notValidationLocal,
    isInvalidPassword,
  );
  const messageError = startChecking ? message : '';
  const isNew = rules?.some((rule) => rule === 'minLength' || rule === 'matchValueCaseNewPassword');
  return (
    <TextInputBase
      status={messageError ? 'Error' : disabled ? 'Disabled' : 'Normal'}
      messageError={messageError}
      value={value}
      secureTextEntry={secure}
      autoFocus={focus}
      iconRight={right}
      autoCapitalize="none"
      autoComplete={isNew ? 'new-password' : 'current-password'}
      passwordRules={isNew ? passwordProposal : undefined}
      {...field}
    />
  );
}
