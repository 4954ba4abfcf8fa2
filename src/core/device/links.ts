import { canOpenAddress, mapAddress, openAddress, type Spot } from '@/platform/links';
import { regex, StringUtils } from '../constants/regex';
import { logger } from '../logger/logger';

/** How the name of a picture begins that is packed with the application. */
const packedPicture = 'contents_assets';
const localAddress = /^(file:\/\/|content:\/\/|https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$))/i;

/** Where an address leads; nothing for a text that is none. */
export function getUrlType(address: string | null | undefined): 'local' | 'remote' | undefined {
  if (!address) return undefined;
  if (localAddress.test(address) || StringUtils.isOnlyStartWith(packedPicture, address))
    return 'local';
  return /^https?:\/\//i.test(address) ? 'remote' : undefined;
}

/** Every web address in a text. */
export const getUrlFromString = (text = ''): string[] | null => text.match(/\bhttps?:\/\/\S+/gi);

export const isEmailAddress = (text: string): boolean => regex.email.test(text);

export const canOpenLink = canOpenAddress;

const open = (address: string): Promise<void> =>
  openAddress(address).catch((error: Error) => logger.warn('Nothing opened:', error.message));

/** Opens a link where the system has something to open it with. */
export async function openLink(address: string): Promise<void> {
  if (await canOpenAddress(address).catch(() => false)) await open(address);
}

/** Shows a place on the device's map. */
export const openMap = (spot: Spot): Promise<void> => openLink(mapAddress(spot));
export const openCallDial = (phoneNumber: string) => open(`tel:${phoneNumber}`);
export const openEmail = (emailAddress: string) => open(`mailto:${emailAddress}`);
export const openSMS = (phoneNumber: string) => open(`sms:${phoneNumber}?body=`);

export const removeDuplicate = <Item>(list: readonly Item[]): Item[] => [...new Set(list)];
