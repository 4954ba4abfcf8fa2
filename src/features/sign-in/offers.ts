export * from './accountCases';
export * from './openingCases';
export { openStoredSession } from './biometricSignIn';
export { giveUpSession, openSession } from './openSession';
export { keepSignedIn } from './renewSession';
export { useAvatar } from './useAvatar';
