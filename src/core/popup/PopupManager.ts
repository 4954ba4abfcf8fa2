import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { observable } from '@/platform/observable';

export type PopupButtonOptions = {
  text?: string;
  /** The confirm button hands over whether "Don’t show me again" was ticked, where it is offered. */
  onPress?: (isReminderOff?: boolean) => void;
  /** The look of the confirm button. */
  mode?: 'primary' | 'error';
  /** Pressing locks the buttons and shows a spinner. */
  loading?: boolean;
  loadingText?: string;
  /** Pressing leaves the popup open; the caller hides it when its work is done. */
  isPreventModal?: boolean;
};

export type PopupOptions = {
  /** An alert says what failed, and covers nothing. */
  mode?: 'toast' | 'alert' | 'confirm';
  title?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  message?: string;
  messageTextStyle?: StyleProp<TextStyle>;
  messageNumberOfLines?: number;
  messageHighlight?: string;
  messageHighlightTextStyle?: StyleProp<TextStyle>;
  extraComponent?: () => ReactNode;
  showButtonReminder?: boolean;
  textReminderStyle?: StyleProp<TextStyle>;
  confirmButton?: PopupButtonOptions;
  cancelButton?: PopupButtonOptions;
  /**
   * What the back button does, and Escape in a browser, before the popup goes. Left out, it presses Cancel,
   * or the only button there is; one that leaves the popup open is no way out.
   */
  onBack?: () => void;
  /** No other takes its place: the newest that comes meanwhile waits until it is closed. */
  isToBeRead?: boolean;
  /** Called once when the popup is gone: after a button, by `hide`, or because another replaced it. */
  onGone?: () => void;
};

export type PopupHost = {
  /** Replaces the popup that is open. False when there is nothing to draw it yet. */
  show(options: PopupOptions): boolean;
  /** Closes the newest. */
  hide(): void;
  /** Closes a question that a member leaves open for another page. */
  leaveQuestion(): void;
  /** Closes them all: whom they were for has gone. */
  clear(): void;
};

/** Whether one is in front of the screens. */
export const popupIsOpen = observable(false);

export const GlobalPopupID = 'global-popup-id';

/** Reaches the popup hosts from anywhere. A host puts itself in here when it is drawn. */
export const PopupManager: { instance?: PopupHost; instances: Record<string, PopupHost> } = {
  instance: undefined,
  instances: {},
};
