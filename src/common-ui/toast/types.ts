import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { scaledSize } from '@/core';
import { headerHeight } from '../frame/Header';
import type { TextVariant } from '../text';

export const ToastType = {
  normal: 'normal',
  success: 'success',
  danger: 'danger',
  warning: 'warning',
} as const;
export type ToastType = keyof typeof ToastType;

/** In milliseconds. */
export const ToastDurations = { short: 2000, long: 3500 } as const;

/** How far toasts keep from the device's own bars: the way back stays within reach. */
export const ToastOffset = { top: headerHeight, bottom: scaledSize.verticalScale(20) };

export type ToastOptions = {
  type?: ToastType;
  duration?: number;
  /** With a title, the message stands below it. */
  data?: { title?: string };
  /** Called with the toast's id, then `onClose`, when the member closes it. */
  onPress?: (id: string) => void;
  onClose?: () => void;
  /** An alert is tinted by its type. */
  mode?: 'toast' | 'alert';
  textVariants?: TextVariant;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  // In place of the type's own icon or tint.
  icon?: ReactElement;
  successIcon?: ReactElement;
  warningIcon?: ReactElement;
  dangerIcon?: ReactElement;
  normalColor?: string;
  successColor?: string;
  warningColor?: string;
  dangerColor?: string;
  /** In place of the close button, where there is no title. */
  renderRightElement?: () => ReactNode;
  animationType?: 'slide-in' | 'zoom-in';
};

/** How a host shows its toasts. What a toast says for itself counts more. */
export type ToastSettings = Pick<ToastOptions, 'duration' | 'animationType'> & {
  placement?: 'top' | 'bottom';
  /** From the edge that they stand at. */
  offset?: number;
  /** In milliseconds, for the way in and the way out. */
  animationDuration?: number;
  /** The body of each, in place of `BaseToastMessages`. */
  renderToast?: (toast: ToastOptions & { id: string; message: string }) => ReactElement;
};

export type ToastHost = {
  show(message: string, options?: ToastOptions): string;
  update(id: string, message: string, options?: ToastOptions): void;
  hide(id: string): void;
  hideAll(): void;
  isOpen(id: string): boolean;
};

/** Reaches the toasts from anywhere: those of the application, and those of an open modal window. */
export const Toast: { globalToast: ToastHost | null; toastRef: ToastHost | null } = {
  globalToast: null,
  toastRef: null,
};
