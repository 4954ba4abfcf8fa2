export * from './accountCases';
export { openSession } from './openSession';
export { keepSignedIn } from './renewSession';
export { useAvatar } from './useAvatar';
