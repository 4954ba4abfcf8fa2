// The whole client: one import loads it, when it is first needed. The first screen never waits for it.
export { appAddress, openLogin, takeCode } from './loginPage';
export {
  endIdentitySession,
  endLeftSession,
  heldTokens,
  holdSession,
  renewSession,
} from './memberSession';
export { tradeCode } from './tokens';
