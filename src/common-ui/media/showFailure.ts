import { PopupManager } from '@/core';
import { translate } from './texts';

/** Says that a video can't be played, and why where that is known. */
export const showFailure = (message?: string) =>
  PopupManager.instance?.show({
    title: translate('media.unableToLoad'),
    message: message || translate('media.notFound'),
  });
