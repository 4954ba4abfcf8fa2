import { withCheckedPin } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { calculatePaymentAmount } from '@/domain/paying/amounts';
import { accepted, refused, untold } from '@/domain/paying/outcomes';
import type { PaymentWay } from '@/domain/paying/usePaying';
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
      if (isOutOfDate) {
        const { linqoSubZubId } = pack;
        const outcome = await getLinqoSubZubDetails({ id: linqoSubZubId });
        if (outcome.kind !== 'accepted') return outcome;
        pack = { ...outcome.result, linqoSubZubId };
        isOutOfDate = false;
      }
      const subTotal = priceOf(pack);
      if (subTotal === undefined) return untold;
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

    async pay({ choices: { card, points }, figures }) {
      const outcome = await linqoSubZubCheckout({ pack: figures.pack, points, card });
      // It may have another price by now.
      isOutOfDate = outcome.kind === 'refused';
      return outcome;
    },

    telling: ({ choices: { card } }) => ({ card, useServerMessage: true }),
    // The order itself carries no PIN.
    confirm: withCheckedPin,
  };
}
