import { APP_VERSION_IS_INVALID, logger, PopupManager, throttle, translate } from '@/core';
import { openStorePage } from '@/platform/store-page';
import { ErrorCodeString, type Failure } from './errors';

export const isRequiredUpgrade = (failure: Failure): boolean =>
  ('statusCode' in failure && failure.statusCode === ErrorCodeString.VERSION_UPDATED) ||
  ('status' in failure && Number(failure.status) === APP_VERSION_IS_INVALID);

const goToStore = () =>
  void openStorePage().catch((error: Error) => logger.error('The store:', error.message));

/** Every request fails of an old version: one popup at a time says so. */
export const askForUpdate = throttle((failure: Failure) => {
  const message = 'message' in failure ? failure.message : undefined;
  PopupManager.instance?.show({
    title: translate('updateRequired'),
    message: message ?? translate('validationMessages.standard130'),
    confirmButton: { text: translate('updateNow'), onPress: goToStore, isPreventModal: true },
  });
}, 1500);
