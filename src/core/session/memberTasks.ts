import { isAnyOf } from '@reduxjs/toolkit';
import { setBadgeCount } from '@/platform/badge';
import { crashReporter } from '@/platform/crash-reporter';
import { resetUser } from '../analytics';
import { MigrateLegacyDataUtils } from '../legacy/MigrateLegacyDataUtils';
import { dropHandedOver } from '../navigation/handOver';
import { AppCounterActions, AppCounterSelector } from '../state/appCounterSlice';
import { startTask } from '../store/tasks';
import {
  authSelectors,
  deregisterAction,
  endsMembership,
  forgetFormerMember,
  logoutAction,
  setProfileAction,
  type AuthRoot,
} from './authSlice';

type Root = AuthRoot & Parameters<typeof AppCounterSelector.getNotificationUnread>[0];

const isForGood = isAnyOf(deregisterAction, forgetFormerMember);

/** Keeps in step with the member what lies outside the state. */
export function memberCaseFunction() {
  startTask({
    matcher: isAnyOf(AppCounterActions.updateNotificationUnread, endsMembership),
    effect: (_action, { getState }) =>
      setBadgeCount(AppCounterSelector.getNotificationUnread(getState() as Root)),
  });
  startTask({
    matcher: isAnyOf(setProfileAction, endsMembership),
    effect(_action, { getState }) {
      const account = authSelectors.getAccountInformation(getState() as Root);
      crashReporter.setUserId(String(account?.idUsers ?? ''));
    },
  });
  startTask({ matcher: endsMembership, effect: resetUser });
  startTask({ matcher: endsMembership, effect: dropHandedOver });
  startTask({
    matcher: isForGood,
    effect: MigrateLegacyDataUtils.leaveAlone,
  });
  startTask({
    predicate: (action) =>
      isForGood(action) || (logoutAction.match(action) && !!action.payload?.isWanted),
    effect: async () => (await import('@/platform/files')).forgetMedia(),
  });
}
