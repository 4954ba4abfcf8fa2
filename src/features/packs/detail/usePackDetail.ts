import { useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { authSelectors, NavigationService, useRouteParams } from '@/core';
import { EGetItemsListStatus, Toast, ToastDurations, useAppear, useItemDetail } from '@/common-ui';
import { priceOf } from '../pack';
import { getLinqoSubZubDetails, takeForFree } from '../packCases';
import { translate } from '../texts';

const { BackgroundRefreshing } = EGetItemsListStatus;

/** One pack with what is in it, and its way into the wallet. */
export function usePackDetail() {
  const params = useRouteParams<'linqoZubDetailScreen'>();
  const { linqoSubZubId } = params;
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const detail = useItemDetail({
    threadId: `linqoSubZub/${linqoSubZubId}`,
    ask: () => getLinqoSubZubDetails({ id: linqoSubZubId }),
    tell: showError,
  });
  useAppear(() => detail.getItem(BackgroundRefreshing));
  const pack = detail.item && { ...detail.item, linqoSubZubId };
  const price = pack && priceOf(pack);
  const [gift, setGift] = useState<'toTake' | 'onItsWay' | 'taken'>('toTake');

  return {
    ...detail,
    pack,
    /** Nothing as long as it isn't known: then it can't be had. */
    price,
    gift,
    async get() {
      if (!pack) return;
      if (price)
        return NavigationService.navigate('orderConfirmationByLinqoZubScreen', {
          subZubDetails: pack,
        });
      // Signed in, the member comes back here.
      if (!isLoggedIn) return NavigationService.navigate('linqoZubDetailScreen', params);
      setGift('onItsWay');
      const outcome = await takeForFree(pack);
      setGift(outcome.kind === 'accepted' ? 'taken' : 'toTake');
      if (outcome.kind === 'accepted')
        return void Toast.globalToast?.show('', {
          type: 'success',
          duration: ToastDurations.long,
          data: { title: translate('linqoZub.allAssetsHaveBeenAddedToYourWallet') },
        });
      showError(outcome, { useServerMessage: true });
      detail.getItem(BackgroundRefreshing);
    },
  };
}
