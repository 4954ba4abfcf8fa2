import { useCallback } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { AppConfig } from '@/core';

const setStatusBarStyle = (style: StatusBarStyle) => StatusBar.setBarStyle(style, true);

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
