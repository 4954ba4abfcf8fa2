import { AppConfig } from './AppConfig';

const { X_TENANT } = AppConfig;

// Which tenant's application this is, for what differs between them.
export const __isOndaloTenant = X_TENANT === 'ondalo';
export const __isQwvTenant = X_TENANT === 'qwvapp';
export const __isPlimTenant = X_TENANT === '1004';
export const __isCaldoraTenant = X_TENANT === '1007';

/** Whether its amounts are written with decimals. */
export const __hasDecimals = !__isQwvTenant;
