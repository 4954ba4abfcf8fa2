// What features do after every sign-in, and after a start that finds a session: a line for each step.
// Home's figures come first: a browser asks only a few things at a time.
export { findAccountBalance, findPoint } from '@/domain/points/pointCases';
export { getNumberUnreadMessage } from '@/domain/notifications/notificationCases';
export { getRewardInfo } from '@/domain/points/rewardCases';
export { loadMissingCountries } from '@/domain/countries/countriesCases';
export { renewOwnRecord } from '@/features/sign-in/offers';
export { getDefaultVelmoCard } from '@/domain/cards/cardCases';
export { startChat } from '@/features/chat/offers';
export { getKycIdentificationMethod } from '@/domain/identity/provider';
export { askForMessages } from '@/features/push/offers';
