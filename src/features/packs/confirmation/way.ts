import { roundMoney } from '@/core';
import { withCheckedPin } from '@/common-ui';
import { discountsAnew } from '@/domain/discounts/discountsAnew';
import { calculatePaymentAmount } from '@/domain/paying/amounts';
import { accepted, noTotal } from '@/domain/paying/outcomes';
import type { CardWay } from '@/domain/paying/useCardPayment';
import { priceOf, type SubPack } from '../pack';
import { getLinqoSubZubDetails, linqoSubZubCheckout } from '../packCases';

type Figures = { pack: SubPack; subTotal: number; pointDiscount: number; total: number };

export function buySubPack(shown: SubPack): CardWay<Figures, unknown> {
  let pack = shown;
  const way: CardWay<Figures, unknown> = {
    async quote(choices) {
      const subTotal = priceOf(pack);
      if (subTotal === undefined) return noTotal;
      const sum = calculatePaymentAmount({ ...choices, subTotal });
      return accepted({
        choices: { ...choices, points: sum.redeemPointValue },
        figures: {
          pack,
          subTotal,
          pointDiscount: sum.redeemPointDiscountValue,
          total: sum.totalAmount,
        },
      });
    },

    async quoteAnew(choices) {
      const { linqoSubZubId } = shown;
      const [found, now] = await Promise.all([
        getLinqoSubZubDetails({ id: linqoSubZubId }),
        // The platform sells packs itself, and takes points alone.
        discountsAnew(choices, { merchantId: -1 }),
      ]);
      if (found.kind !== 'accepted') return found;
      if (now.kind !== 'accepted') return now;
      pack = { ...found.result, linqoSubZubId };
      const { pointRate } = now.result;
      return way.quote({ ...now.result, pointRate: pointRate && roundMoney(pointRate) });
    },
    settles: ({ pointDiscount, total }) => [pointDiscount, total],

    pay: ({ choices, figures: { pack: agreed } }) =>
      linqoSubZubCheckout({ ...choices, pack: agreed }),
    telling: () => ({ useServerMessage: true }),
    // The order itself carries no PIN.
    confirm: withCheckedPin,
  };
  return way;
}
