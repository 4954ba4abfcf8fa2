import { useState } from 'react';
import { copyWithToast, useItemDetail } from '@/common-ui';
import type { HeldGiftCardRecord } from '@/domain/gift-cards/giftCardCases';
import { useListOnOpening } from '@/domain/discounts/useListOnOpening';
import { accepted } from '@/domain/paying/outcomes';
import { translate } from '../texts';
import {
  getListRedeemableLocations,
  getNumberOfRedeemableLocations,
  hasLocations,
} from './heldCases';

function copy(text: unknown) {
  if (text) copyWithToast(String(text), translate('giftCardDetail.copiedToClipboard'));
}

/** A gift card of the member's own, and the places that take it. */
export function useHeldGiftCard(giftCard: HeldGiftCardRecord) {
  const { idTransaction, isGiftPlim, redeemOption } = giftCard;
  const held = { idTransaction, isGiftPlim, redeemOption };
  const [isOpen, setOpen] = useState(false);
  const { item: count, ...counted } = useItemDetail({
    ask: async () => (hasLocations(giftCard) ? getNumberOfRedeemableLocations(held) : accepted(0)),
    renewOn: ['return'],
  });
  const list = useListOnOpening(isOpen, {
    ask: getListRedeemableLocations,
    filters: { ...held, pageSize: 20 },
  });

  const code = giftCard.cert_barcode_text ?? giftCard.redemptionCodeText ?? '';
  return {
    code,
    copyCode: () => copy(code),
    copyNumber: () => copy(giftCard.cardNum),
    /** Nothing until it is known. */
    locationCount: hasLocations(giftCard) ? count : 0,
    countAgain: counted.isWaiting ? undefined : () => counted.getItem(),
    locations: { count: count ?? 0, list, visible: isOpen, onDismiss: () => setOpen(false) },
    openLocations: () => setOpen(true),
  };
}
