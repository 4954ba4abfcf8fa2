import { useLayoutEffect } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { backButton } from '@/platform/back';
import { os } from '@/platform/os';
import { useLatest } from './useLatest';

/**
 * A screen's own answer to the back button while it is in front, from its first frame on; one that gives
 * true has dealt with the press. An iPhone's swipe would pass it by, and is off.
 */
export function useSwipeBack(onBack: () => boolean) {
  const navigation = useNavigation();
  const back = useLatest(onBack);
  const isInFront = useIsFocused();
  useLayoutEffect(() => {
    if (!isInFront) return undefined;
    if (os() === 'ios') navigation.setOptions({ gestureEnabled: false });
    return backButton.subscribe(back);
  }, [isInFront, navigation, back]);
}
