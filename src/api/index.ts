// The one door to the platform's API. A use case is made with `defineCase`; the rest serves it.
export { answers } from './answers';
export { changed, onChange } from './changes';
export { exchange, getCurrentPreferredLanguage } from './client';
export { type Case, recordOf } from './caseParts';
export { defineCase } from './defineCase';
export { defineMoneyCase } from './defineMoneyCase';
export { ErrorCodeHandling } from './errorPopups';
export * from './errors';
export { jsonText } from './inputFields';
export { invoke, isRefusal } from './invoke';
export { getLimitFromCardType } from './limits';
export * from './loadingSlice';
export { isOffline, onConnected, tellNotDone } from './lostConnection';
export * from './messages';
export { moneyInMotion } from './moneyInMotion';
export * from './registries';
export { ConnectionGQL } from './registries/connection';
export { PaymentAccountGQL } from './registries/paymentAccount';
export { PaymentProductGQL } from './registries/paymentProduct';
export { StartupGQL } from './registries/startup';
export {
  isSessionOver,
  leaveForGood,
  sessionsEnded,
  signOut,
  withHandleLoginOtherApp,
  withHandleSessionTimeOut,
} from './session';
export { type ErrorOptions, hasOwnWords, showError } from './showError';
export {
  forgetOlderPasswords,
  isNotedAsPaid,
  newSignInOf,
  noteAsPaid,
  tellNext,
  tellUntold,
} from './tellUntold';
export { numberOf } from './untold';
export { type Outcome, statusCodeOf, withInvoke } from './withInvoke';
