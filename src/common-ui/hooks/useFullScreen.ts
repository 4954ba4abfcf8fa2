import { useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { orientation } from '@/platform/orientation';
import { setStatusBarHidden, useStatusBar } from './useStatusBar';

function hideStatusBar() {
  setStatusBarHidden(true);
  return () => setStatusBarHidden(false);
}

/**
 * For a picture or a video on black: while its screen is in front it turns with the phone, and lying
 * down it has no status bar; a video never has one.
 */
export function useFullScreen({ isVideo = false } = {}) {
  const { width, height } = useWindowDimensions();
  const isBare = isVideo || width > height;
  useStatusBar('light');
  useFocusEffect(orientation.turnFreely);
  useFocusEffect(useCallback(() => (isBare ? hideStatusBar() : undefined), [isBare]));
}
