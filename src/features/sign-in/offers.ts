export * from './accountCases';
export * from './openingCases';
export { openStoredSession } from './biometricSignIn';
export { giveUpSession, openSession, resumeSession } from './openSession';
export { keepOwnRecord, renewOwnRecord } from './ownRecord';
export { reasonOf } from './reasonOf';
export { keepSignedIn } from './renewSession';
export { useAvatar } from './useAvatar';
