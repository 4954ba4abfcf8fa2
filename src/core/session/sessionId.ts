import { store } from '../store/store';
import { type AuthRoot, authSelectors } from './authSlice';

/** By which older operations name the session. */
export const sessionId = (): string =>
  authSelectors.getLoginInformation(store.getState<AuthRoot>())?.sessionID ?? '';
