import { createElement } from 'react';
import {
  AppConfig,
  authSelectors,
  hasRunOut,
  logger,
  PopupManager,
  setEnableBiometric,
  store,
  type AuthRoot,
} from '@/core';
import { AlertStatic } from '@/common-ui';
import { biometrics, type BiometryType } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/key-value';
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
const appId = () => `${os() === 'android' ? AppConfig.ANDROID_APP_ID : AppConfig.IOS_APP_ID}`;
const service = () => `${appId()}.SSO`;
const publicKeyKey = () => `${appId()}_BiometricsPublicKey`;

const setEnabled = (value: boolean) =>
  store.dispatch(setEnableBiometric({ type: 'authenticate', value }));

/** The system's prompt comes when the drawer that led to it has left the screen. */
const drawerIsGone = 300;
const enable = async () => setEnabled(await Biometrics.authentication().catch(() => false));

const permissionMessage = () =>
  translate('security.popupMsgRequestPermission', { biometric: translate('security.biometrics') });

const openSettings = () =>
  biometrics
    .openSettings()
    .catch((error: Error) => logger.warn('The settings did not open:', error.message));

function askForPermission() {
  const biometric = translate('security.biometrics');
  PopupManager.instance?.show({
    title: translate('security.popupTitleRequestPermission', { biometric }),
    message: permissionMessage(),
    cancelButton: { text: translate('cancel') },
    confirmButton: { text: translate('openSettings'), onPress: () => void openSettings() },
    extraComponent: () => createElement(PermissionSteps, { biometricName: biometric }),
  });
}

/** A store that fails has no entry, as far as its readers go. */
const entry = (name = service()) => secureStore.get(name).catch(() => undefined);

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

  /** The system's own prompt, whatever is known of the sensor. */
  authenticateWithBiometric: (
    cancel = translate('cancel'),
    message = translate('security.popupBiometricAuthenticationTitle'),
  ) => biometrics.prompt({ message, cancel }),
  authenticateWithFaceID: () =>
    Biometrics.authenticateWithBiometric(undefined, permissionMessage()),
  authenticateWithTouchID: (message = permissionMessage()) =>
    Biometrics.authenticateWithBiometric(undefined, message),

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
    if (status === BiometricStatus.unavailable) throw new Error('Biometric is not supported.');
    try {
      // After too many tries, the prompt itself says when the next one counts.
      return (await Biometrics.authenticateWithBiometric()).success;
    } catch (error) {
      logger.warn('The biometric prompt failed:', (error as Error).message);
      return false;
    }
  },

  /** Says that a member signs in with the password until biometric sign-in is switched on. */
  showBiometricsEnableRequiredPopup: () =>
    void PopupManager.instance?.show({
      title: translate('security.popupBiometricAuthenticationTitle'),
      message: translate('validationMessages.standard110'),
    }),

  showNotSupported: () =>
    void AlertStatic.show(
      translate('security.notSupportBiometric', { biometric: translate('security.biometrics') }),
      { type: 'danger' },
    ),

  /** Whether the session that the profile holds is over. Without a time in it, it isn't. */
  checkExpiredTime: (): boolean => hasRunOut(authSelectors.getLoginInformation(root())),

  /** Checks a member who is signed out, and has a session that isn't over. */
  async checkAndRequestBiometricsForLogin(): Promise<boolean> {
    const isWanted = AppConfig.BIOMETRICS_ENABLED && authSelectors.enableBiometricForLogin(root());
    if (!this.hasSupportBiometric || !isWanted) return false;
    if (authSelectors.isLoggedIn(root()) || this.checkExpiredTime()) return false;
    return this.authentication();
  },

  /** Offers once to switch biometric sign-in on. */
  requestEnableBiometricForLogin() {
    const isAnswered = this.userBiometricRequestStatus !== 'none';
    const isPossible = AppConfig.BIOMETRICS_ENABLED && this.hasSupportBiometric;
    if (!isPossible || isAnswered || !authSelectors.isLoggedIn(root())) return;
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
  /** Whether it is still the one that is stored. A store that fails says nothing against it. */
  holdsRefreshToken: (secret: string): Promise<boolean> =>
    secureStore.get(service()).then(
      (stored) => stored?.secret === secret,
      () => true,
    ),
  /** A store that fails tells its caller. */
  saveRefreshToken: (account: string, secret: string): Promise<void> =>
    secureStore.set(service(), { account, secret }),
  clearRefreshToken: (): Promise<void> => secureStore.remove(service()),

  /** A user name with its password. Nothing stores one by itself. */
  async getCredential(): Promise<[userName?: string, password?: string]> {
    const stored = await entry(appId());
    return [stored?.account, stored?.secret];
  },
  saveCredential: (account: string, secret: string): Promise<void> =>
    secureStore.set(appId(), { account, secret }),
  clearCredentials: (): Promise<void> => secureStore.remove(appId()),

  /** The open half of the device's own key pair, which is made when it is first asked for. */
  async getPublicKey(): Promise<string | undefined> {
    try {
      const known = keyValueStore.getString(publicKeyKey());
      if (known && (await biometrics.keysExist())) return known;
      const { publicKey } = await biometrics.createKeys();
      keyValueStore.set(publicKeyKey(), publicKey);
      return publicKey;
    } catch (error) {
      logger.warn('There is no key pair:', (error as Error).message);
      return undefined;
    }
  },
  deletePublicKeys: (): Promise<boolean> => biometrics.deleteKeys(),
};
