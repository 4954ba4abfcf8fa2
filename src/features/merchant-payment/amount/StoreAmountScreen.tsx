import { isOffline, showError } from '@/api';
import { NavigationService, QRCodeType, useRouteParams } from '@/core';
import { useAppear, useWhenInFront } from '@/common-ui';
import { useChosenCard } from '@/domain/cards/chosenCards';
import { getInfoMerchant } from '@/domain/merchants/storeCases';
import { useSelectStoreDetail } from '@/domain/merchants/storeSlice';
import { translate } from '../texts';
import { AmountScreen } from './AmountScreen';
import { paysMerchants } from './useAmount';

/** How much the store gets that the member stands in. From a chat only the merchant's id is known. */
export default function StoreAmountScreen() {
  const { storeId, storeInfo } = useRouteParams<'paymentAtStoreEnterAmountScreen'>();
  const card = useChosenCard('sourceCard');
  const known = useSelectStoreDetail(storeId);
  const store = storeInfo ?? known;
  const whenInFront = useWhenInFront();
  useAppear(async () => {
    // A store that is known is shown at once, but what it takes off may have changed since.
    if (!storeId || (store && isOffline())) return;
    const outcome = await getInfoMerchant({ fkUser: storeId });
    if (!store) showError(outcome, { onCallback: () => whenInFront(NavigationService.goBack) });
  });
  return (
    <AmountScreen
      title={translate('paymentAtStore.enterAmount.title')}
      target={store && { paymentType: QRCodeType.QRCodeTypeRavloMerchant, storeInfo: store }}
      card={card && paysMerchants(card) ? card : undefined}
      hasPicker
      confirmation="paymentAtStoreConfirmScreen"
      testID="payment-at-store-enter-amount"
    />
  );
}
