import type { ImageRequireSource } from 'react-native';
import { AppConfig } from '@/core';
import { drawn, neutral, tenantCashCard, tenantLogo, tenantLogoWhite, tinted } from './files';

export { tenantLogo, tenantLogoWhite };

const isTenant = (key = ''): key is keyof typeof tenantLogo => key in tenantLogo;
const tenant = isTenant(AppConfig.X_TENANT) ? AppConfig.X_TENANT : 'ondalo';

// An entry only names its file: the pixels are fetched when the picture is first drawn.
const named = {
  ...drawn,
  ...tinted,
  cash_card_bg: tenantCashCard[tenant],
  logo: tenantLogo[tenant],
  logoWhite: tenantLogoWhite[tenant],

  'app-ic': neutral,
  body_giftcard: neutral,
  'calendar-ic': neutral,
  cancel: neutral,
  'cards-ic': neutral,
  'chat-outline-ic': neutral,
  coupon_loading_card: neutral,
  coupon_mask: neutral,
  'cross-ic': neutral,
  'group-outline-ic': neutral,
  head_giftcard: neutral,
  'home-outline-ic': neutral,
  'menu-ic': neutral,
  micro: neutral,
  'no-card-found': neutral,
  search: neutral,
  smile: neutral,
  splash_screen: neutral,
  'tickets-item-to-buy-background': neutral,
  'time-ic': neutral,
  'trash-ic': neutral,
  'wallet-outline-ic': neutral,
};

export type ImageName = keyof typeof named;

export const pictures: Readonly<Record<ImageName, ImageRequireSource>> = named;

const own = new Set<unknown>(Object.values(named));
/** Whether a picture came with the application, so that nothing has to stand in for it. */
export const isOwn = (source: unknown) => own.has(source);

const tints = new Set<unknown>(Object.values(tinted));
/** Whether a picture's colour is for whoever shows it to choose. */
export const isTinted = (source: unknown) => tints.has(source);
