export { AlertStatic } from './AlertStatic';
export { BaseToastMessages } from './BaseToastMessages';
export { copyWithToast, toastDanger, toastSuccess } from './shortcuts';
export { ToastMessagesContainer } from './ToastMessagesContainer';
export {
  Toast,
  ToastDurations,
  ToastOffset,
  ToastType,
  type ToastHost,
  type ToastOptions,
} from './types';
