import { translatorOf } from '@/core';

export const translate = translatorOf({
  login: {
    pageTitle: 'Sign in',
    biometricAuthentication: 'Biometric Authentication',
    loginFailedMessage:
      'An unexpected error occurred during login. Please try again with your password.',
  },
});
