import { translatorOf } from '@/core';

export const translate = translatorOf({
  home: { proximity: { userName: 'User {{userId}}' } },
  proximity: {
    profile: 'Profile',
    connect: 'Connect',
    disconnect: 'Disconnect',
    message: 'Message',
    transfer: 'Transfer',
  },
  myConnection: { connectSuccessful: 'Connect Successful' },
});
