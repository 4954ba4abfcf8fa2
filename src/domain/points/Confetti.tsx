import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getConfettiConfig } from '@/core';
import { later } from '@/common-ui';
import { confetti, confettiOf } from './confetti';

const DecorPage = later(async () => ({
  default: (await import('@/platform/decor-page')).DecorPage,
}));

type ConfettiProps = {
  /** Without one it is the place of those that play above every screen. */
  confettiId?: string;
  /** What they fall on. */
  children?: ReactNode;
  testID?: string;
};

/** Where the confetti fall. What lies beneath can be used meanwhile. */
export function Confetti({ confettiId, children, testID = 'confetti' }: ConfettiProps) {
  const { subscribe, isShown: getShown, dismiss } = confettiId ? confettiOf(confettiId) : confetti;
  const isShown = useSyncExternalStore(subscribe, getShown);
  const address = useSelector(getConfettiConfig)?.confettiWebView;
  return (
    <>
      {children}
      {isShown && !!address && (
        <View
          aria-hidden
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
          testID={`${testID}-container`}
        >
          <DecorPage uri={address} onOver={dismiss} testID={`${testID}-webview`} />
        </View>
      )}
    </>
  );
}
