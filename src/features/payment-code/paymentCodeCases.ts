import { defineCase, PaymentAccountGQL } from '@/api';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { steadyNow } from '@/platform/clock';

/** In milliseconds. */
const lifeOfCode = 120_000;

/** A code by which a cashier takes money from this card, once. */
export const getPaymentQRCode = defineCase(
  'payment./getPaymentQRCode',
  PaymentAccountGQL.GeneratePaymentCodeMutation,
  {
    isSecret: true,
    counts: 'latest',
    input: ({ card, pin }: { card: CardRecord; pin: string }) => ({
      cashFlow: 'PAY',
      cardToken: card.tokenValue ?? '',
      pin,
    }),
    takes: ({ result }) => ({ text: result?.code ?? '', endsAt: steadyNow() + lifeOfCode }),
  },
);
