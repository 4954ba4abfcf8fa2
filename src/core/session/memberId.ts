import { store } from '../store/store';
import { type AuthRoot, authSelectors } from './authSlice';

/** By which most operations name the member; -1 names nobody. */
export const memberId = (): number =>
  authSelectors.getAccountInformation(store.getState<AuthRoot>())?.idUsers ?? -1;
