import { defineCase, invoke, WithdrawGQL } from '@/api';
import { subsectionOf } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { steadyNow } from '@/platform/clock';

type Withdrawal = { card: CardRecord; amount: number; pin: string };

/** In seconds, where the server doesn't say. */
const usualLife = 120;

/** The cash card goes by its wallet subsection, and has codes of its own. */
async function askForCashCard({ card, amount, pin }: Withdrawal) {
  const walletSubsectionId = await subsectionOf(card);
  const { result } = await invoke(WithdrawGQL.GenerateCashCardApprovalQrCode, {
    amount,
    walletSubsectionId,
    pin,
  });
  return { text: result?.code, life: Number(result?.timeToLive) || usualLife };
}

async function askForOther({ card, amount, pin }: Withdrawal) {
  const { result } = await invoke(WithdrawGQL.GenWithdrawInStoreQrCodeMutation, {
    amount,
    cardToken: card.tokenValue ?? '',
    walletPin: pin,
  });
  return { text: result, life: usualLife };
}

/** A code for which a store pays out cash, once. */
export const getWithdrawCode = defineCase(
  'payment/withdrawgenWithdrawInStoreQrCode',
  async (withdrawal: Withdrawal) => {
    const isCashCard = withdrawal.card.accountType === AccountType.DEFAULT_CASH_CARD;
    const { text, life } = await (isCashCard ? askForCashCard : askForOther)(withdrawal);
    if (!text) throw new Error('The answer has no code');
    return { text: String(text), endsAt: steadyNow() + life * 1_000 };
  },
  { isSecret: true, counts: 'latest' },
);
