export { AlertStatic } from './AlertStatic';
export { BaseToastMessages } from './BaseToastMessages';
export { useToasts } from './nearest';
export { copyWithToast, toastDanger, toastSuccess } from './shortcuts';
export { ToastMessagesContainer, ToastMessagesProvider } from './ToastMessagesContainer';
export {
  Toast,
  ToastDurations,
  ToastOffset,
  ToastType,
  type ToastHost,
  type ToastOptions,
  type ToastSettings,
} from './types';
