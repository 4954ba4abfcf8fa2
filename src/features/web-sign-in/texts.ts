import { translatorOf } from '@/core';

export const translate = translatorOf({
  login: {
    pageTitle: 'Sign in',
    loginFailedMessage:
      'An unexpected error occurred during login. Please try again with your password.',
  },
});
