import type { TextInputProps } from 'react-native';
import { StandardValidationRules } from '@/core';

const { email, text } = StandardValidationRules;

/**
 * How the device helps with what is typed: its keyboard, capitals and what it can fill in.
 * `<TextInputBase {...typing.email} … />`
 */
export const typing = {
  email: {
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoComplete: 'email',
    maxLength: email.maxLength,
  },
  givenName: { autoCapitalize: 'words', autoComplete: 'given-name', maxLength: text.maxLength },
  familyName: { autoCapitalize: 'words', autoComplete: 'family-name', maxLength: text.maxLength },
  address: { autoCapitalize: 'words', autoComplete: 'street-address', maxLength: text.maxLength },
  postalCode: {
    // An iPhone then begins with the digits. Others show their letters.
    keyboardType: 'numbers-and-punctuation',
    autoCapitalize: 'characters',
    autoComplete: 'postal-code',
  },
  /** A code that came by message or e-mail. */
  oneTimeCode: { keyboardType: 'number-pad', autoComplete: 'one-time-code' },
  /** A number that names something, such as an account. */
  digits: { keyboardType: 'number-pad', autoComplete: 'off' },
} as const satisfies Record<string, TextInputProps>;
