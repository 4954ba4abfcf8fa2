import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showError } from '@/api';
import { useHandedOver, useRouteParams } from '@/core';
import { withPin } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { getPaymentQRCode } from './paymentCodeCases';

/** The code and the card that it takes money from change together. */
type Shown = { card?: CardRecord; code?: { text: string; endsAt: number } };

export function usePaymentQR() {
  const { initSourceCard } = useRouteParams<'paymentQRCode'>();
  const openersPin = useHandedOver('paymentQRCode')?.pin;
  const { cards, isWaiting, hasFailed, askAgain } = usePaymentCards();
  const first = initSourceCard ?? (isWaiting ? undefined : cards[0]);
  const [{ card = first, code }, show] = useState<Shown>({});
  const [isAsking, setAsking] = useState(!!openersPin);
  const hasAsked = useRef(false);

  /** With the PIN that the member gave to come here. Every later code needs it anew. */
  const askFirst = useEffectEvent(async () => {
    if (!first || !openersPin || hasAsked.current) return;
    hasAsked.current = true;
    const outcome = await getPaymentQRCode({ card: first, pin: openersPin });
    show({ card: first, code: outcome.kind === 'accepted' ? outcome.result : undefined });
    showError(outcome);
    setAsking(false);
  });
  useEffect(() => void askFirst(), [first]);

  /**
   * The card for which the PIN is being asked: a busy phone hands over a choice and a press on "Get a new code"
   * at once.
   */
  const wanted = useRef<CardRecord>(undefined);
  /** Until the new code is there, the old one stands, with its card. */
  async function renew(next: CardRecord) {
    wanted.current = next;
    const outcome = await withPin((pin) => getPaymentQRCode({ card: next, pin }));
    wanted.current = undefined;
    if (outcome.kind !== 'accepted') return;
    hasAsked.current = true;
    show({ card: next, code: outcome.result });
  }

  return {
    cards,
    card,
    code,
    isAsking: card ? isAsking : isWaiting,
    askForCards: hasFailed ? askAgain : undefined,
    askAgain: card && (() => void renew(wanted.current ?? card)),
    choose(next: CardRecord) {
      if (next.tokenValue !== card?.tokenValue) void renew(next);
    },
  };
}
