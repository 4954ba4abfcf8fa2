import { useRouteParams } from '@/core';
import { PaymentTargetsFlow } from '@/domain/cards/PaymentTargetsFlow';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { translate } from '../texts';
import { getLoadCode } from './codeCases';
import { StoreCode } from './StoreCode';

/** A cashier takes cash, and the card has it. */
export default function LoadInStoreScreen() {
  const { targetCard } = useRouteParams<'loadInStore'>();
  const { card } = useOwnCard(targetCard);
  return (
    <StoreCode
      title={translate('payment.loadInStore.title')}
      ask={() => getLoadCode(targetCard)}
      testID="load_in_store"
    >
      <PaymentTargetsFlow
        top={{ card, testID: 'load_in_store_card' }}
        bottom={{ variant: 'store', testID: 'cash_at_store' }}
        pointsUp
      />
    </StoreCode>
  );
}
