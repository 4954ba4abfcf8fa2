import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { useHandedOver, useRouteParams } from '@/core';
import { useAppear, withPin } from '@/common-ui';
import { getCardList } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { getPaymentQRCode } from './paymentCodeCases';

/** The code and the card that it takes money from change together. */
type Shown = { card?: CardRecord; code?: { text: string; endsAt: number } };

export function usePaymentQR() {
  const { initSourceCard } = useRouteParams<'paymentQRCode'>();
  const openersPin = useHandedOver('paymentQRCode')?.pin;
  const known = useSelector(getCardListState);
  const [cards, setCards] = useState(known);
  const [{ card, code }, show] = useState<Shown>({ card: initSourceCard });
  const [isAsking, setAsking] = useState(true);
  const hasAsked = useRef(false);

  /** With the PIN that the member gave to come here. Every later code needs it anew. */
  async function askFirst(first: CardRecord | undefined) {
    if (hasAsked.current) return;
    if (first) {
      hasAsked.current = true;
      show({ card: first });
      const outcome = openersPin
        ? await getPaymentQRCode({ card: first, pin: openersPin })
        : undefined;
      if (outcome?.kind === 'accepted') show({ card: first, code: outcome.result });
      else if (outcome) showError(outcome);
    }
    setAsking(false);
  }

  useAppear(async () => {
    if (initSourceCard) void askFirst(initSourceCard);
    const outcome = await getCardList({ action: 'PAYMENTMETHOD' });
    showError(outcome);
    const payers = outcome.kind === 'accepted' ? outcome.result : cards;
    setCards(payers);
    void askFirst(payers[0]);
  });

  /** Until the new code is there, the old one stands, with its card. */
  async function renew(next: CardRecord) {
    const outcome = await withPin((pin) => getPaymentQRCode({ card: next, pin }));
    if (outcome.kind !== 'accepted') return;
    hasAsked.current = true;
    show({ card: next, code: outcome.result });
  }

  return {
    cards,
    card,
    code,
    isAsking,
    askAgain: card && (() => void renew(card)),
    choose(next: CardRecord) {
      if (next.tokenValue !== card?.tokenValue) void renew(next);
    },
  };
}
