import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  pinDrawer: {
    title: 'Enter your PIN',
    errMessage: 'PIN is invalid.',
    entered: '{{count}} of {{length}} digits entered',
    checking: 'Please wait',
    underWay: 'This is still under way. You will see here how it ends.',
  },
});

export type TextKey = KeyOf<typeof translate>;
