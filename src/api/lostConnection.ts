import { appEvents, AppService, logger, PopupManager, translate } from '@/core';
import { openSettings } from '@/platform/links';
import { ErrorEvents } from './errors';

/** A device that hasn't said yet how it is connected may well be. */
export function isOffline(): boolean {
  const { netInfo, isConnected } = AppService.instance;
  return netInfo !== undefined && !isConnected;
}

const goToSettings = () =>
  void openSettings().catch((error: Error) => logger.error('The settings:', error.message));

const ask = () =>
  new Promise<boolean>((resolve) => {
    appEvents.emit(ErrorEvents.LOST_CONNECT);
    const isShown = PopupManager.instance?.show({
      title: translate('lostConnectTitle'),
      message: translate('lostConnectMessage'),
      confirmButton: { text: translate('btnTryAgain'), onPress: () => resolve(true) },
      cancelButton: { text: translate('btnSetting'), onPress: goToSettings },
      onBack: () => undefined,
      onGone: () => resolve(false),
    });
    if (!isShown) resolve(false);
  });

let question: Promise<boolean> | undefined;

/** One popup tells of the lost connection; every use case that waits shares it. */
function wantsToTryAgain(): Promise<boolean> {
  question ??= ask().finally(() => (question = undefined));
  return question;
}

/**
 * Waits until the member tries again and the connection is back. False whichever other way the popup
 * goes, and at once for what doesn't wait.
 */
export async function connectionIsBack({ isSecret }: { isSecret?: boolean }): Promise<boolean> {
  while (isOffline()) {
    const answer = wantsToTryAgain();
    if (isSecret || !(await answer)) return false;
  }
  return true;
}
