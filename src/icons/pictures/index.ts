import type { ImageRequireSource } from 'react-native';
import { AppConfig } from '@/core';
import { drawn, tenantCashCard, tenantLogo, tenantLogoWhite, tinted } from './files';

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
};

export type ImageName = keyof typeof named;

export const pictures: Readonly<Record<ImageName, ImageRequireSource>> = named;

const own = new Set<unknown>(Object.values(named));
/** Whether a picture came with the application, so that nothing has to stand in for it. */
export const isOwn = (source: unknown) => own.has(source);

const tints = new Set<unknown>(Object.values(tinted));
/** Whether a picture's colour is for whoever shows it to choose. */
export const isTinted = (source: unknown) => tints.has(source);
