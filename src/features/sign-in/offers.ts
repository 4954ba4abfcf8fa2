export * from './accountCases';
export * from './openingCases';
export { openSession } from './openSession';
export { keepSignedIn } from './renewSession';
export { useAvatar } from './useAvatar';
