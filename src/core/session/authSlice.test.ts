import { setUpStore } from '../../../tests/store';
import {
  authSelectors,
  deregisterAction,
  forgetFormerMember,
  logoutAction,
  setLastLocation,
  setUsername,
} from './authSlice';

it.each([
  ['a sign-out', logoutAction(), true],
  ['the sign-in of another member', forgetFormerMember(), false],
  ['the end of the account', deregisterAction(), false],
])('after %s, knows the place that was looked up last: %p', (_event, happens, isKnown) => {
  const store = setUpStore();
  store.dispatch(setLastLocation({ lat: 25, lng: -77, description: 'Bay Street' }));
  store.dispatch(happens);
  expect(!!authSelectors.getLastLocation(store.getState())).toBe(isKnown);
});

it('tells members apart who have no e-mail address', () => {
  const store = setUpStore();
  store.dispatch(setUsername({ username: '', idUsers: 1001 }));
  const isAnother = (idUsers: number) =>
    authSelectors.isAnother(store.getState(), { username: '', idUsers });
  expect([1001, 1002].map(isAnother)).toEqual([false, true]);
});
