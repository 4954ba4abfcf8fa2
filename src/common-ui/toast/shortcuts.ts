import { logger } from '@/core';
import { copyText } from '@/platform/clipboard';
import { Toast, ToastDurations } from './types';

export const toastDanger = (message: string) =>
  Toast.globalToast?.show(message, { type: 'danger', duration: ToastDurations.long });

export const toastSuccess = (message: string) =>
  Toast.globalToast?.show(message, { type: 'success', duration: ToastDurations.long });

/** Puts a text where it can be pasted from, and says so. */
export const copyWithToast = (text: string, message: string) =>
  void copyText(text).then(
    () => toastSuccess(message),
    (error: Error) => logger.warn('Nothing copied:', error.message),
  );
