import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { onChange } from '@/api';
import type { Change } from '@/core';
import { useLatest } from './useLatest';

/** What makes old what a screen shows. 'return': that it was left for another one, and is in front again. */
export type RenewOn = readonly (Change | 'return')[];

/** Has a screen ask anew for what has changed: at once while it is in front, otherwise when it is again. */
export function useRenewal(renewOn: RenewOn, askAnew: () => unknown) {
  const navigation = use(NavigationContext);
  const [causes] = useState(renewOn);
  const ask = useLatest(() => void askAnew());
  useEffect(() => {
    let hasChanged = false;
    let wasLeft = false;
    function look() {
      if (!(hasChanged || wasLeft) || navigation?.isFocused() === false) return;
      hasChanged = wasLeft = false;
      ask();
    }
    function age() {
      hasChanged = true;
      look();
    }
    const stops = [
      onChange(
        causes.filter((cause) => cause !== 'return'),
        age,
      ),
      navigation?.addListener('focus', look),
      causes.includes('return') && navigation?.addListener('blur', () => (wasLeft = true)),
    ];
    return () => stops.forEach((stop) => stop && stop());
  }, [navigation, causes, ask]);
}
