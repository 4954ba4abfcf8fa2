import { getGiftPlimByUserAndMerchantId } from './discountCases';
import type { GiftCardSelection } from './discounts';
import { DiscountScreen } from './DiscountScreen';
import { GiftCardChoice } from './GiftCardChoice';
import { translate } from './texts';
import { useListOnOpening } from './useListOnOpening';

export type GiftCardDrawerProps = {
  visible?: boolean;
  /** The member has done with it: the caller clears `visible`. */
  onDismiss?: () => void;
  /** Hears of all gift cards to use, which may be none. */
  onSuccess?: (giftCards: GiftCardSelection) => void;
  /** Those in use. */
  selectedGiftCards: GiftCardSelection;
  /** What is left to pay with those in use. */
  totalAmount: number;
  merchantId: number;
  topBarTitle?: string;
};

/** The member's gift cards for one merchant, to use as many as the amount takes. */
export function GiftCardDrawer({
  visible = false,
  merchantId,
  topBarTitle = translate('payment.paymentConfirm.titleSelectGiftCard'),
  ...choice
}: GiftCardDrawerProps) {
  const list = useListOnOpening(visible, {
    ask: getGiftPlimByUserAndMerchantId,
    filters: { merchantId },
  });
  return (
    <DiscountScreen visible={visible} onDismiss={choice.onDismiss} title={topBarTitle}>
      <GiftCardChoice {...choice} visible={visible} list={list} />
    </DiscountScreen>
  );
}
