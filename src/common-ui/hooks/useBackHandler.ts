import { useEffect } from 'react';
import { navigationRootRef, NavigationService } from '@/core';
import { backButton } from '@/platform/back';
import { steadyNow } from '@/platform/clock';
import { os } from '@/platform/os';
import { Toast, ToastDurations } from '../toast';
import { translate } from './texts';

const secondPressWithin = 1000;

/**
 * The application's own answer to the back button, after whatever is open above the screens: where
 * Android has nothing left to go back to, a second press leaves.
 */
export function useBackHandler() {
  useEffect(() => {
    let pressedAt = -Infinity;
    backButton.setDefault(() => {
      const isDeep = !!navigationRootRef.current?.canGoBack();
      NavigationService.goBack();
      return isDeep;
    });
    return backButton.subscribe(() => {
      if (os() !== 'android' || navigationRootRef.current?.canGoBack()) return false;
      if (steadyNow() - pressedAt < secondPressWithin) backButton.leave();
      else
        Toast.globalToast?.show(translate('hooks.pressBackAgain'), {
          duration: ToastDurations.short,
        });
      pressedAt = steadyNow();
      return true;
    });
  }, []);
}
