import { Linking } from 'react-native';
import type { Unsubscribe } from '../observable';
import { os } from '../os';
import { isSafeAddress, requireSafeAddress } from './safeAddress';
import type { Spot } from './types';

export type { Spot };

export function subscribeToLinks(listener: (address: string) => void): Unsubscribe {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** An iPhone's older systems know no address with a blank in it. */
const written = (address: string) => address.replace(/\s/g, '%20');

export const canOpenAddress = async (address: string): Promise<boolean> =>
  isSafeAddress(address) && Linking.canOpenURL(written(address));

/** Hands an address to whatever the system opens it with. Fails when nothing does. */
export async function openAddress(address: string): Promise<void> {
  requireSafeAddress(address);
  await Linking.openURL(written(address));
}

/** Where the system's own map shows a place. */
export const mapAddress = ({ latitude, longitude }: Spot): string =>
  os() === 'ios'
    ? `maps://0,0?q=Custom Label@${latitude},${longitude}`
    : `geo:0,0?q=${latitude},${longitude}(Custom Label)`;

/** The application's page of the system settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();
