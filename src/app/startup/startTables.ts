import {
  AppService,
  authSelectors,
  MigrateLegacyDataUtils,
  restoreSubsectionIds,
  store,
} from '@/core';
import { getAvatarByIdCase, setMyLocationGPSCityNameCase } from '@/features/sign-in/accountCases';
import { os } from '@/platform/os';
import type { RootState } from '../state';
import * as stepsAfterStart from '../tables/afterStart';
import * as stepsWhileSignedIn from '../tables/whileSignedIn';
import { keepPushToken } from './pushToken';

/** What runs beside the start. Nothing waits for it, and one that fails stops no other. */
type Step = () => unknown;

const getOwnAvatar = () => {
  const id = authSelectors.getAccountInformation(store.getState<RootState>())?.idUsers;
  return id && getAvatarByIdCase({ fkUserId: id });
};

const importLegacyPreferences = () =>
  os() === 'android'
    ? MigrateLegacyDataUtils.syncAndroidData(store)
    : MigrateLegacyDataUtils.syncIOSUserEmail(store);

const handInLocationReport = () => {
  AppService.instance.reportLocation = (report) => void setMyLocationGPSCityNameCase(report);
};

/** Once the application is usable, signed in or not. */
export const afterStart: Step[] = [
  handInLocationReport,
  importLegacyPreferences,
  keepPushToken,
  ...Object.values<Step>(stepsAfterStart),
];

/** After every sign-in, and after a start that finds a session. */
export const whileSignedIn: Step[] = [
  restoreSubsectionIds,
  ...Object.values<Step>(stepsWhileSignedIn),
  getOwnAvatar,
];
