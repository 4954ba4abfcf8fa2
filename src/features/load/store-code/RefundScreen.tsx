import { useRouteParams } from '@/core';
import { PaymentTargetInfoItem } from '@/domain/cards/PaymentTargetInfoItem';
import { useOwnCard } from '@/domain/cards/useOwnCard';
import { translate } from '../texts';
import { getRefundCode } from './codeCases';
import { StoreCode } from './StoreCode';

/** A store takes a purchase back, and the card has its money again. */
export default function RefundScreen() {
  const { card: given } = useRouteParams<'refundWidget'>();
  const { card } = useOwnCard(given);
  return (
    <StoreCode
      title={translate('payment.refundInStore.title')}
      ask={() => getRefundCode(given)}
      isKept
      testID="refund_in_store"
    >
      <PaymentTargetInfoItem card={card} testID="refund_in_store_card" />
    </StoreCode>
  );
}
