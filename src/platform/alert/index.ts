import { Alert, ToastAndroid } from 'react-native';
import { os } from '../os';
import type { ShortMessage } from './types';

/** The system's own small alert: a title and a button that closes it. */
export const showAlert = (title: string): void => Alert.alert(title);

/** A word in passing, as the system says it: Android's goes by itself. */
export function toast({ show, message }: ShortMessage): void {
  if (!show) return;
  if (os() === 'ios') return Alert.alert(message, message);
  const { BOTTOM, LONG } = ToastAndroid;
  ToastAndroid.showWithGravityAndOffset(message, LONG, BOTTOM, 25, 25);
}
