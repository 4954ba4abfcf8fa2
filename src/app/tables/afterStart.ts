// What features do once the application is usable, signed in or not: a line for each step.
export { loadMissingCountries } from '@/domain/countries/countriesCases';
export { keepMoneyFresh } from '@/domain/paying/keepMoneyFresh';
export { tellUntold } from '@/api';
export { hearPushes } from '@/features/push/offers';
export { loadSiteKeys } from '@/domain/one-time-codes/captcha';
export { dropPhotosOfLastRun } from '@/features/identity/offers';
export { followProvider } from '@/domain/identity/provider';
export { makeChannels } from '@/features/push/offers';
export { keepOwnRecord } from '@/features/sign-in/offers';
export { followIdentityServer } from '@/domain/identity-server/followIdentityServer';
