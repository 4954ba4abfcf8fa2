import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getConfettiConfig } from '@/core';
import { later } from '@/common-ui';
import { confetti } from './confetti';

const DecorPage = later(async () => ({
  default: (await import('@/platform/decor-page')).DecorPage,
}));

/** Where the confetti fall. The screens beneath can be used meanwhile. */
export function Confetti() {
  const isShown = useSyncExternalStore(confetti.subscribe, confetti.isShown);
  const address = useSelector(getConfettiConfig)?.confettiWebView;
  return isShown && address ? (
    <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill} testID="confetti">
      <DecorPage uri={address} onOver={confetti.dismiss} />
    </View>
  ) : null;
}
