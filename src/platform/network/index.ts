import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { os } from '../os';
import type { Network, NetworkState } from './types';

export type { Network, NetworkState };

// An iPhone doesn't know whether there is Internet, for which the library would ask Google once a minute.
NetInfo.configure({ reachabilityShouldRun: () => false });

const plain = ({ type, isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  type,
  isConnected,
  isInternetReachable: os() === 'ios' ? isConnected : isInternetReachable,
});

export const network: Network = {
  fetch: async () => plain(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(plain(state))),
};

/**
 * For the headers of what only asks: Android sends that again by itself when the connection breaks before the
 * answer, and nothing else.
 */
export const questionMark: Record<string, string> =
  os() === 'android' ? { 'Is-Question': '1' } : {};
