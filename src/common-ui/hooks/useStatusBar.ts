import { useCallback, useSyncExternalStore } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { AppConfig } from '@/core';
import { observable } from '@/platform/observable';
import { os } from '@/platform/os';

const styleOnIPhone = observable<'dark' | 'light' | undefined>(undefined);
const isHiddenOnIPhone = observable<boolean | undefined>(undefined);

/**
 * For the outermost screens: an iPhone asks them, and `StatusBar` only as long as there are none. Android's say
 * nothing, since that would overrule it.
 */
export const useStatusBarOptions = () => ({
  statusBarStyle: useSyncExternalStore(styleOnIPhone.subscribe, styleOnIPhone.get),
  statusBarHidden: useSyncExternalStore(isHiddenOnIPhone.subscribe, isHiddenOnIPhone.get),
});

export function setStatusBarStyle(style: StatusBarStyle) {
  StatusBar.setBarStyle(style, true);
  if (os() === 'ios') styleOnIPhone.set(style === 'light-content' ? 'light' : 'dark');
}

export function setStatusBarHidden(isHidden: boolean) {
  StatusBar.setHidden(isHidden, 'fade');
  if (os() === 'ios') isHiddenOnIPhone.set(isHidden);
}

const usual = AppConfig.HAS_COLORFUL_BACKGROUND ? 'light' : 'dark';
/** What the screens in front ask for. One that comes may be here before the one that goes has left. */
const asked: { mode: 'dark' | 'light' }[] = [];

function follow() {
  const { mode } = asked[asked.length - 1] ?? { mode: usual };
  setStatusBarStyle(`${mode}-content`);
}

/**
 * Gives the system's status bar writing that can be read on the screen while it is in front. A screen
 * that asks for nothing has the tenant's usual one. The bar itself is always see-through.
 */
export function useStatusBar(mode: 'dark' | 'light' = usual) {
  const ask = useCallback(() => {
    const own = { mode };
    asked.push(own);
    follow();
    return () => {
      asked.splice(asked.indexOf(own), 1);
      follow();
    };
  }, [mode]);
  useFocusEffect(ask);
  return { setStatusBarStyle };
}
