export * from './accountCases';
export { openSession } from './openSession';
export { reloginViaAccessToken } from './renewSession';
export { useAvatar } from './useAvatar';
