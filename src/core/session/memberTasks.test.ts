import { knownIdentity, keepIdentity } from '@/platform/analytics/identity';
import { setBadgeCount } from '@/platform/badge';
import { crashReporter } from '@/platform/crash-reporter';
import { setUpStore } from '../../../tests/store';
import { initMixpanel } from '../analytics';
import { AppCounterActions } from '../state/appCounterSlice';
import { logoutAction, setProfileAction } from './authSlice';
import { memberCaseFunction } from './memberTasks';

jest.mock('@/platform/badge', () => ({ setBadgeCount: jest.fn() }));

it('lets the icon, crash reports and analytics know of the member, and of nobody afterwards', () => {
  const setUserId = jest.spyOn(crashReporter, 'setUserId');
  keepIdentity({ device: 'phone', user: '7' });
  memberCaseFunction();
  const store = setUpStore();
  store.dispatch(setProfileAction({ accountInfo: { idUsers: 7 } }));
  store.dispatch(AppCounterActions.updateNotificationUnread({ notificationUnread: 4 }));
  expect(setUserId).toHaveBeenLastCalledWith('7');
  expect(setBadgeCount).toHaveBeenLastCalledWith(4);

  store.dispatch(logoutAction());
  expect(setUserId).toHaveBeenLastCalledWith('');
  expect(setBadgeCount).toHaveBeenLastCalledWith(0);
  // A start that finds the session over comes before the client.
  initMixpanel('token');
  expect(knownIdentity().user).toBeUndefined();
});
