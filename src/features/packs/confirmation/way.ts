import { roundMoney } from '@/core';
import { withCheckedPin } from '@/common-ui';
import { calculatePaymentAmount } from '@/domain/paying/amounts';
import { accepted, untold } from '@/domain/paying/outcomes';
import type { CardWay } from '@/domain/paying/useCardPayment';
import { getPointRate } from '@/domain/points/pointCases';
import { priceOf, type SubPack } from '../pack';
import { getLinqoSubZubDetails, linqoSubZubCheckout } from '../packCases';

type Figures = { pack: SubPack; subTotal: number; pointDiscount: number; total: number };

export function buySubPack(shown: SubPack): CardWay<Figures, unknown> {
  let pack = shown;
  let isOutOfDate = false;

  return {
    async quote(choices) {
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
