import { type ErrorOptions, type Outcome, statusCodeOf } from '@/api';
import { moneyOf, toMoneyString, translate } from '@/core';
import { withCheckedPin } from '@/common-ui';
import { isCreditCard, type CardRecord } from '@/domain/cards/cardRecord';
import { paidFigure } from '@/domain/paying/figures';
import { accepted, quoted } from '@/domain/paying/outcomes';
import type { MoveFigures, MoveWay } from '@/domain/paying/useMoveMoney';
import {
  conductTransferFromCreditCardToCashCard,
  fundCashCardByPoint,
  getConfirmTransferForm,
  getEstimateLoad,
  getGrandTotal,
  getLoadFee,
  getLoadFeeLegacy,
  type Load,
  loadFromCard,
  loadWithSavingCard,
} from '../loadCases';
import { withCode } from '../one-time-code/withCode';
import { translate as translateLoad } from '../texts';
import type { Loaded } from './LoadAmount';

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
    telling: () => ({ card: target, ...(telling ?? { isPaymentFlow: true }) }),
    async quote(choices) {
      const outcome = await ask({ ...choices, source, target });
      return outcome.kind === 'accepted' ? quoted(choices, outcome.result) : outcome;
    },
    async pay({ choices: { amount }, figures }, pin) {
      const outcome = await load({ amount, source, target, pin });
      if (outcome.kind !== 'accepted') return outcome;
      const told = outcome.result;
      return accepted({
        amountValue: paidFigure(told.amount, amount),
        feeValue: paidFigure(told.fee, figures.fee ?? 0),
      });
    },
  };
}

/** By which the platform knows an exchange with the saving card. */
const exchangeChannel = '9';

/** Between the saving card and another one. The server alone knows what an exchange takes. */
export function exchange(source: CardRecord, target: CardRecord): MoveWay<Loaded> {
  return {
    // After a sign-in, the cards may come later than the screen.
    hasRate: !!source.tokenValue && !!target.tokenValue,
    judge: (amount, figures) =>
      amount && figures && figures.total === undefined
        ? translate('validationMessages.payment035')
        : '',
    async quote(choices) {
      const outcome = await getEstimateLoad({ ...choices, source, target });
      if (statusCodeOf(outcome) === 'not_enough_money') return accepted({ choices, figures: {} });
      if (outcome.kind !== 'accepted') return outcome;
      if (!choices.amount) return accepted({ choices, figures: { ...outcome.result, total: 0 } });
      return quoted(choices, outcome.result);
    },
    // Whichever end it is, the limits are those of the cash card.
    telling: () => ({ card: { tokenValue: target.tokenValue } }),
    confirm: withCheckedPin,
    async pay({ choices: { amount }, figures }, pin) {
      const own = { amount, source, target };
      const outcome = await loadWithSavingCard({ ...own, pin, channel: exchangeChannel });
      if (outcome.kind !== 'accepted') return outcome;
      return accepted({
        amountValue: moneyOf(figures.arrives ?? amount, target.currency, true),
        feeValue: figures.fee && moneyOf(figures.fee, source.currency, true),
      });
    },
  };
}

/**
 * The amount is one of points, of which the server takes no fewer than these at once. There are no figures, and
 * so no PIN is asked for, before it was asked how many that are.
 */
export function convertPoints(
  target: CardRecord,
  fewest = 0,
  learnFewest: () => Promise<void>,
): MoveWay<Loaded> {
  return {
    hasRate: true,
    letsFinish: true,
    judge(points) {
      if (!points)
        return translate('validationMessages.standard001', {
          fieldName: translateLoad('payment.loadWithPoints.points'),
        });
      const amount = toMoneyString(fewest, { forceDecimalDigits: false });
      return points < fewest ? translate('validationMessages.payment034', { amount }) : '';
    },
    async quote(choices) {
      const [outcome] = await Promise.all([
        getGrandTotal({ points: choices.amount }),
        learnFewest(),
      ]);
      if (outcome.kind !== 'accepted') return outcome;
      // Without any points there is a rate.
      const { result } = outcome;
      return choices.amount ? quoted(choices, result) : accepted({ choices, figures: result });
    },
    telling: () => ({ card: target }),
    confirm: withCheckedPin,
    async pay({ choices: { amount: points }, figures }, pin) {
      const outcome = await fundCashCardByPoint({ points, target, pin });
      return outcome.kind === 'accepted'
        ? accepted({ amountValue: paidFigure(outcome.result.amount, figures.total ?? 0) })
        : outcome;
    },
  };
}
