import type { Unsubscribe } from '../observable';
import { deliveredLink } from '../simulation';
import { isSafeAddress, requireSafeAddress } from './safeAddress';
import type { Spot } from './types';

export type { Spot };

export const subscribeToLinks = (listener: (address: string) => void): Unsubscribe =>
  deliveredLink.subscribe((link) => link && listener(link.address));

const isWebAddress = (address: string) => /^https?:/i.test(address);

export const canOpenAddress = async (address: string): Promise<boolean> =>
  isSafeAddress(address) && (isWebAddress(address) || /^(tel|mailto|sms):/i.test(address));

/** Web addresses open beside the application, the others in the program that the browser knows for them. */
export async function openAddress(address: string): Promise<void> {
  requireSafeAddress(address);
  if (isWebAddress(address)) window.open(address, '_blank', 'noopener,noreferrer');
  else window.location.assign(address);
}

/** Where a map of the web shows a place: a browser has none of its own. */
export const mapAddress = ({ latitude, longitude }: Spot): string =>
  `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`;

/** The application's page of the system settings. */
export async function openSettings(): Promise<void> {
  throw new Error('A browser opens its settings for no page.');
}
