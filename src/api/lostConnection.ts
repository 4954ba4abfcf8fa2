import { appEvents, AppService, logger, PopupManager, translate } from '@/core';
import { openSettings } from '@/platform/links';
import { ErrorEvents } from './errors';

/** A device that hasn't said yet how it is connected may well be. */
export function isOffline(): boolean {
  const { netInfo, isConnected } = AppService.instance;
  return netInfo !== undefined && !isConnected;
}

/** Hears whenever the device says how it is connected, and is. */
export const onConnected = (listener: () => void) =>
  AppService.instance.connection.subscribe(() => isOffline() || listener());

const goToSettings = () =>
  void openSettings().catch((error: Error) => logger.error('The settings:', error.message));

const ask = () =>
  new Promise<boolean>((resolve) => {
    appEvents.emit(ErrorEvents.LOST_CONNECT);
    // It ends with the outage.
    const stop = onConnected(() => {
      resolve(true);
      PopupManager.instance?.hide();
    });
    function end() {
      stop();
      resolve(false);
    }
    const isShown = PopupManager.instance?.show({
      title: translate('lostConnectTitle'),
      message: translate('lostConnectMessage'),
      confirmButton: { text: translate('btnTryAgain'), onPress: () => resolve(true) },
      cancelButton: { text: translate('btnSetting'), onPress: goToSettings },
      onBack: () => undefined,
      onGone: end,
    });
    if (!isShown) end();
  });

let question: Promise<boolean> | undefined;

/** One popup tells of the lost connection; every use case that waits shares it. */
function wantsToTryAgain(): Promise<boolean> {
  question ??= ask().finally(() => (question = undefined));
  return question;
}

/** Waits until the connection is back, whether the member tries again or not. False if the popup goes first. */
export async function connectionIsBack(): Promise<boolean> {
  while (isOffline()) if (!(await wantsToTryAgain())) return false;
  return true;
}

/** For what doesn't wait. It stays when the connection returns: nobody is to think that it was done. */
export function tellNotDone() {
  appEvents.emit(ErrorEvents.LOST_CONNECT);
  PopupManager.instance?.show({
    title: translate('lostConnectTitle'),
    message: translate('lostConnectNotDone'),
    confirmButton: { text: translate('ok') },
    cancelButton: { text: translate('btnSetting'), onPress: goToSettings },
    onBack: () => undefined,
  });
}
