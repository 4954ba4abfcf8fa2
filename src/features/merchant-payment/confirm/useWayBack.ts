import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { NavigationService, PopupManager } from '@/core';
import { translate } from '../texts';

/**
 * Leads back to the amount, where the card is chosen, once the chosen one is gone: another that nobody sees
 * here never takes its place.
 */
export function useWayBack(isCardGone: boolean) {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isCardGone || !isInFront) return;
    NavigationService.goBack();
    PopupManager.instance?.show({ message: translate('paymentAtStore.confirm.cardGone') });
  }, [isCardGone, isInFront]);
}
