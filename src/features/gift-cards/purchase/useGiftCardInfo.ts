import { useState } from 'react';
import { convertToNumberSafely, NavigationService, useRouteParams } from '@/core';
import { useForm, useItemDetail } from '@/common-ui';
import type { RecipientRecord } from '@/domain/recipients/recipient';
import { randomUUID } from '@/platform/uuid';
import { getGiftCardById, isNotSold } from '../giftCardCases';
import { amountsOf, receiverPlimOf, withKnown } from '../purchase';
import { translate } from '../texts';

type Entries = { amount: string; recipient?: RecipientRecord; memo: string };

/** A gift card that is for sale, and what its buyer enters. */
export function useGiftCardInfo() {
  const { giftCard } = useRouteParams<'giftCardInfoScreen'>();
  const id = String(giftCard.idGiftPlim);
  const detail = useItemDetail({
    threadId: `gift-card-detail-${id}`,
    ask: () => getGiftCardById({ id }),
    renewOn: ['return'],
  });
  const item = detail.item && withKnown(detail.item, { ...giftCard, idGiftItem: id });

  const { least, most, isRange, bounds } = amountsOf(item ?? giftCard);
  function problemOf(amount: string) {
    if (!isRange) return undefined;
    if (!amount) return translate('giftCardInfo.amount.input.errorMessage.required');
    const isWithin = Number(amount) >= least && Number(amount) <= most;
    return isWithin
      ? undefined
      : translate('giftCardInfo.amount.input.errorMessage.inRange', bounds);
  }

  // One for each press would open two confirmations for a double tap.
  const [purchaseId] = useState(randomUUID);
  const form = useForm<Entries>({
    initial: { amount: '', recipient: undefined, memo: '' },
    validate: ({ amount, recipient }) => ({
      amount: problemOf(amount),
      recipient:
        // Without a number the gift card would reach nobody, or its buyer, whatever name stands there.
        !convertToNumberSafely(recipient && receiverPlimOf(recipient)) &&
        translate('giftCardInfo.recipient.errorMessage.required'),
    }),
    onSubmit({ amount: typed, recipient = {}, memo }) {
      const amount = isRange ? Number(typed) : least;
      // What it costs is known once it has been loaded.
      if (!item || !amount) return;
      const purchase = { id: purchaseId, giftCard: item, amount, recipient, memo: memo.trim() };
      NavigationService.navigate('giftCardConfirmationScreen', { purchase });
    },
  });
  return {
    ...detail,
    item,
    isNotSold: isNotSold(detail.error),
    form,
    title: giftCard.nameGiftCard ?? '',
    fixedAmount: isRange ? undefined : least,
    hint: translate('giftCardInfo.amount.input.hint', bounds),
  };
}
