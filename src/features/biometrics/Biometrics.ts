import { createElement } from 'react';
import {
  AppConfig,
  authSelectors,
  logger,
  PopupManager,
  setEnableBiometric,
  store,
  type AuthRoot,
} from '@/core';
import { biometrics, type BiometryType } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/key-value';
import { openSettings } from '@/platform/links';
import { os } from '@/platform/os';
import { secureStore } from '@/platform/secure-store';
import { PermissionSteps } from './PermissionSteps';
import { requestGlobalBiometricsDrawer } from './request';
import { BiometricStatus, BiometricTypeKey, checkSensor, SupportBiometricKey } from './sensor';
import { translate } from './texts';

/** Whether the member has answered the offer to switch biometric sign-in on. */
type OfferState = 'none' | 'skipped';
const offerKey = 'user-biometric-request-status';

const root = () => store.getState<AuthRoot>();
const service = () => `${os() === 'android' ? AppConfig.ANDROID_APP_ID : AppConfig.IOS_APP_ID}.SSO`;

const setEnabled = (value: boolean) =>
  store.dispatch(setEnableBiometric({ type: 'authenticate', value }));

/** The system's prompt comes when the drawer that led to it has left the screen. */
const drawerIsGone = 300;
const enable = async () => setEnabled(await Biometrics.authentication().catch(() => false));

function askForPermission() {
  const biometric = translate('security.biometrics');
  PopupManager.instance?.show({
    title: translate('security.popupTitleRequestPermission', { biometric }),
    message: translate('security.popupMsgRequestPermission', { biometric }),
    cancelButton: { text: translate('cancel') },
    confirmButton: { text: translate('openSettings'), onPress: () => void openSettings() },
    extraComponent: () => createElement(PermissionSteps, { biometricName: biometric }),
  });
}

/** A store that fails has no entry, as far as its readers go. */
const entry = () => secureStore.get(service()).catch(() => undefined);

/** The phone's biometric sensor, and the key to signing in with it: the member's refresh token. */
export const Biometrics = {
  get hasSupportBiometric() {
    return keyValueStore.getString(SupportBiometricKey) !== BiometricStatus.unavailable;
  },
  get isBiometricLockedByUser() {
    return keyValueStore.getString(SupportBiometricKey) === BiometricStatus.locked;
  },
  get biometryType() {
    return keyValueStore.getString(BiometricTypeKey) as BiometryType | undefined;
  },

  get userBiometricRequestStatus(): OfferState {
    return (keyValueStore.getString(offerKey) as OfferState | undefined) ?? 'none';
  },
  set userBiometricRequestStatus(state: OfferState) {
    keyValueStore.set(offerKey, state);
  },

  /**
   * The system's check of the member's face or finger. Where the sensor is locked to this application
   * the member is told how to open it; where there is none it fails.
   */
  async authentication(): Promise<boolean> {
    const { status } = await checkSensor();
    if (status === BiometricStatus.locked) {
      askForPermission();
      return false;
    }
    if (status !== BiometricStatus.available) throw new Error('Biometric is not supported.');
    try {
      const { success } = await biometrics.prompt({
        message: translate('security.popupBiometricAuthenticationTitle'),
        cancel: translate('cancel'),
      });
      return success;
    } catch (error) {
      logger.warn('The biometric prompt failed:', (error as Error).message);
      return false;
    }
  },

  /** Offers once to switch biometric sign-in on. */
  requestEnableBiometricForLogin() {
    const isAnswered = this.userBiometricRequestStatus !== 'none';
    if (!this.hasSupportBiometric || isAnswered || !authSelectors.isLoggedIn(root())) return;
    const skip = () => (this.userBiometricRequestStatus = 'skipped');
    requestGlobalBiometricsDrawer({
      onTouchOutside: skip,
      onTouchCloseButton: skip,
      callback(isWanted) {
        skip();
        if (isWanted) setTimeout(enable, drawerIsGone);
      },
    });
  },

  async getRefreshToken(): Promise<string | undefined> {
    return (await entry())?.secret;
  },
  async getUserName(): Promise<string | undefined> {
    return (await entry())?.account;
  },
  /** A store that fails tells its caller. */
  saveRefreshToken: (account: string, secret: string): Promise<void> =>
    secureStore.set(service(), { account, secret }),
  clearRefreshToken: (): Promise<void> => secureStore.remove(service()),
};
