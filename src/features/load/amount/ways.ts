import type { ErrorOptions, Outcome } from '@/api';
import { isCreditCard, type CardRecord } from '@/domain/cards/cardRecord';
import { accepted } from '@/domain/paying/outcomes';
import type { PaymentResult } from '@/domain/paying/result';
import type { MoveFigures, MoveWay } from '@/domain/paying/useMoveMoney';
import {
  conductTransferFromCreditCardToCashCard,
  getConfirmTransferForm,
  getLoadFee,
  getLoadFeeLegacy,
  type Load,
  loadFromCard,
  loadWithSavingCard,
} from '../loadCases';
import { withCode } from '../one-time-code/withCode';

type Loaded = Pick<PaymentResult, 'amountValue' | 'feeValue'>;

type Kind = {
  ask(load: Load): Promise<Outcome<MoveFigures>>;
  load(load: Load & { pin: string }): Promise<Outcome<{ amount?: unknown; fee?: unknown }>>;
  /** A one-time code confirms it, in place of the PIN. */
  needsCode?: boolean;
  telling?: ErrorOptions;
};

const fromCreditCard: Kind = { ask: getConfirmTransferForm, load: loadWithSavingCard };
const betweenCards: Kind = { ask: getLoadFeeLegacy, load: loadWithSavingCard };

/** By the kinds of the cards that the money leaves and reaches. */
const kinds: Record<string, Kind> = {
  'SD VP': { ask: getLoadFee, load: loadFromCard },
  'VP SD': betweenCards,
  'CC VP': {
    ...fromCreditCard,
    load: conductTransferFromCreditCardToCashCard,
    telling: { useServerMessage: true },
  },
};

function kindOf(source: CardRecord, target: CardRecord): Kind {
  const known = kinds[`${source.accountType} ${target.accountType}`];
  if (known) return known;
  return isCreditCard(source) ? fromCreditCard : { ...betweenCards, needsCode: true };
}

/** Loads one of the member's cards from another. */
export function loadCard(
  source: CardRecord,
  target: CardRecord,
  askCode: Parameters<typeof withCode>[0],
): MoveWay<Loaded> {
  const { ask, load, needsCode, telling } = kindOf(source, target);
  return {
    confirm: needsCode ? withCode(askCode) : undefined,
    telling: () => telling ?? { card: target, isPaymentFlow: true },
    async quote(choices) {
      const outcome = await ask({ ...choices, source, target });
      return outcome.kind === 'accepted' ? accepted({ choices, figures: outcome.result }) : outcome;
    },
    async pay({ choices: { amount }, figures }, pin) {
      const outcome = await load({ amount, source, target, pin });
      if (outcome.kind !== 'accepted') return outcome;
      const told = outcome.result;
      return accepted({
        amountValue: Number(told.amount ?? amount),
        feeValue: Number(told.fee ?? figures.fee),
      });
    },
  };
}
