import { use } from 'react';
import { SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/os';
import { LightTheme } from '../theme';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the device's own bars and corners take of each edge. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? none;

/** What a bar of tabs leaves free below it: more than the device asks for, except on an iPhone without a button. */
export function useTabBarInset() {
  const { bottom } = useInsets();
  return os() === 'ios' && bottom ? bottom : bottom + LightTheme.sizes[3];
}
