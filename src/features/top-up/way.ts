import type { Outcome } from '@/api';
import { getWalletSubsectionId } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { paidFigure } from '@/domain/paying/figures';
import { accepted } from '@/domain/paying/outcomes';
import type { CardWay } from '@/domain/paying/useCardPayment';
import { isPlan, type TopUp } from './topUp';
import {
  conductMobilePlanTransfer,
  conductPhoneTopupMinuteTransfer,
  createMobilePlanTransferForm,
} from './topUpCases';

type Figures = {
  total: number;
  /** What is owed on the phone. It isn't paid here. */
  currentDebt?: number;
  currency?: string;
  /** By this id the payment names the card. */
  walletSubsection: string;
};

/** What the operations are told of a top-up, whatever is bought. */
const askedOf = ({ phone, provider, phoneServiceType }: TopUp, walletSubsection: string) => ({
  phone,
  walletSubsection,
  serviceProviderCode: String(provider.code ?? ''),
  productCategoryCode: phoneServiceType,
});
const productOf = ({ plan }: TopUp) => ({ productCode: String(plan?.code ?? '') });

async function figuresOf(topUp: TopUp, card: CardRecord): Promise<Outcome<Figures>> {
  const account = await getWalletSubsectionId(card);
  if (account.kind !== 'accepted') return account;
  const walletSubsection = account.result;
  if (!isPlan(topUp)) return accepted({ total: topUp.amount, walletSubsection });
  const form = await createMobilePlanTransferForm({
    ...askedOf(topUp, walletSubsection),
    ...productOf(topUp),
  });
  if (form.kind !== 'accepted') return form;
  const currency = form.result.currency ?? topUp.plan?.currency ?? undefined;
  return accepted({ ...form.result, currency, walletSubsection });
}

/** Buys airtime or a plan for a phone. Gives what was charged. */
export const payTopUp = (topUp: TopUp): CardWay<Figures, number> => ({
  async quote({ card }) {
    const outcome = await figuresOf(topUp, card);
    if (outcome.kind !== 'accepted') return outcome;
    return accepted({ choices: { card }, figures: outcome.result });
  },
  // Airtime costs what was typed.
  settles: isPlan(topUp) ? ({ total }) => [total] : undefined,
  async pay({ figures: { walletSubsection, total } }, pin) {
    const asked = { ...askedOf(topUp, walletSubsection), pin };
    const outcome = isPlan(topUp)
      ? await conductMobilePlanTransfer({ ...asked, ...productOf(topUp) })
      : await conductPhoneTopupMinuteTransfer({ ...asked, amount: total });
    if (outcome.kind !== 'accepted') return outcome;
    return accepted(paidFigure(outcome.result?.amount, total));
  },
  telling: () => ({ useServerMessage: true }),
});
