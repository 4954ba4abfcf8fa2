import { createContext, use, useLayoutEffect } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/os';
import { LightTheme } from '../theme';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the device's own bars and corners take of each edge. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? none;

/** Whether a footer or the tabs stand between what scrolls and the screen's lower edge. */
export const HasFoot = createContext(false);

/** Tells the screen around that something stands at its foot, until what it gives is called. */
export const StandAtFoot = createContext(() => () => {});

/** For what stands at a screen's foot: how far it keeps from the edge. What scrolls above it then needn't. */
export function useFootInset() {
  const standAtFoot = use(StandAtFoot);
  useLayoutEffect(() => standAtFoot(), [standAtFoot]);
  return useInsets().bottom;
}

/** The style of what scrolls: where it reaches down to the screen's edge, it ends above the device's own bar. */
export function useClearEnd(style: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  const { bottom } = useInsets();
  const hasFoot = use(HasFoot);
  if (hasFoot || !bottom) return style;
  const { padding = 0, paddingVertical = padding, ...own } = StyleSheet.flatten(style) ?? {};
  return [style, { paddingBottom: Number(own.paddingBottom ?? paddingVertical) + bottom }];
}

/** What a bar of tabs leaves free below it: more than the device asks for, except on an iPhone without a button. */
export function useTabBarInset() {
  const { bottom } = useInsets();
  return os() === 'ios' && bottom ? bottom : bottom + LightTheme.sizes[3];
}
