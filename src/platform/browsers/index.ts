import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import type { Browsers } from './types';

export type { Browsers };

export const browsers: Browsers = {
  async openWindow(address, redirectAddress) {
    const ended = await openAuthSessionAsync(address, redirectAddress, {
      // What somebody is signed in to elsewhere stays out of it.
      preferEphemeralSession: true,
      // An address of the web is no scheme that an iPhone could wait for.
      preferUniversalLinks: /^https:/.test(redirectAddress),
      showTitle: false,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: false,
    });
    if ('url' in ended) return ended.url;
    throw new Error('The login was closed');
  },
  startAddress: () => Linking.getInitialURL(),
  redirectFor: (appAddress) => appAddress,
};
