import { useSelector } from 'react-redux';
import { authSelectors, NavigationService, useRouteParams } from '@/core';
import { openChat } from '@/domain/connections/openChat';
import { useConnection } from '@/domain/connections/useConnection';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import type { BuilderName } from '@/icons';
import { translate } from './texts';

export type StoreAction = {
  key: 'CONNECT' | 'MESSAGE' | 'PAY';
  label: string;
  icon: BuilderName;
  onPress: () => void;
  isDisabled: boolean;
  /** It is under way. */
  isWaiting?: boolean;
};

/** What the member can do with the store on the screen. A store that nobody knows takes part in nothing. */
export function useStoreActions(store: StoreInfo) {
  const { fkUser, idPlims, plimName, imageMedium } = store;
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const opened = useRouteParams<'storeDetailScreen'>();
  const person =
    fkUser && idPlims ? { fkUser, idPlims, plimName, imageMedium, isMerchant: 1 } : undefined;
  const { isConnected, isBusy, isChanging, toggle, grouping } = useConnection(person);
  const actions: StoreAction[] = [
    {
      key: 'CONNECT',
      label: translate(isConnected ? 'proximity.connected' : 'proximity.connect'),
      icon: isConnected ? 'checkDoneCircleCustom' : 'addPlusCustom',
      // Until it is known how the two stand, a press would say nothing.
      isDisabled: !person || (isLoggedIn && isBusy),
      isWaiting: isChanging,
      onPress: () =>
        isLoggedIn ? toggle() : NavigationService.navigate('storeDetailScreen', opened),
    },
    {
      key: 'MESSAGE',
      label: translate('message'),
      icon: 'chatIconCustom',
      isDisabled: !fkUser,
      onPress: () => openChat(store),
    },
    {
      key: 'PAY',
      label: translate('storeDetail.payAtStore'),
      icon: 'payAtStoreCustom',
      isDisabled: !fkUser,
      // Whom the amount is for goes along: nothing that is opened meanwhile takes their place.
      onPress: () =>
        NavigationService.navigate('paymentAtStoreEnterAmountScreen', {
          storeId: fkUser ?? undefined,
        }),
    },
  ];
  return { actions, grouping };
}
