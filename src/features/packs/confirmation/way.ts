import { withCheckedPin } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { calculatePaymentAmount, roundMoney } from '@/domain/paying/amounts';
import { accepted, refused, untold } from '@/domain/paying/outcomes';
import type { PaymentWay } from '@/domain/paying/usePaying';
import { getPointRate } from '@/domain/points/pointCases';
import { priceOf, type SubPack } from '../pack';
import { getLinqoSubZubDetails, linqoSubZubCheckout } from '../packCases';
import { translate } from '../texts';

type Choices = { card?: CardRecord; points?: number; pointRate?: number };
type Figures = { pack: SubPack; subTotal: number; pointDiscount: number; total: number };

export function buySubPack(shown: SubPack): PaymentWay<Choices, Figures, unknown> {
  let pack = shown;
  let isOutOfDate = false;

  return {
    async quote(choices) {
      if (!choices.card) return refused(translate('linqoZub.noCard'));
      let { pointRate } = choices;
      if (isOutOfDate) {
        const { linqoSubZubId } = pack;
        const [outcome, rate] = await Promise.all([
          getLinqoSubZubDetails({ id: linqoSubZubId }),
          getPointRate(),
        ]);
        if (outcome.kind !== 'accepted') return outcome;
        if (rate.kind === 'accepted') pointRate = roundMoney(rate.result);
        pack = { ...outcome.result, linqoSubZubId };
        isOutOfDate = false;
      }
      const subTotal = priceOf(pack);
      if (subTotal === undefined) return untold;
      const sum = calculatePaymentAmount({ ...choices, pointRate, subTotal });
      return accepted({
        choices: { ...choices, pointRate, points: sum.redeemPointValue },
        figures: {
          pack,
          subTotal,
          pointDiscount: sum.redeemPointDiscountValue,
          total: sum.totalAmount,
        },
      });
    },

    async pay({ choices, figures: { pack: agreed } }) {
      const outcome = await linqoSubZubCheckout({ ...choices, pack: agreed });
      // It may have another price by now.
      isOutOfDate = outcome.kind === 'refused';
      return outcome;
    },

    telling: ({ choices: { card } }) => ({ card, useServerMessage: true }),
    // The order itself carries no PIN.
    confirm: withCheckedPin,
  };
}
