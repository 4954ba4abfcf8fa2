import { ErrorCodeHandling, type Outcome, statusCodeOf } from '@/api';
import { NavigationService, roundMoney } from '@/core';
import { withPin } from '@/common-ui';
import { isCreditCard } from '@/domain/cards/cardRecord';
import { getCreditCardFee } from '@/domain/paying/feeCases';
import { accepted, refused } from '@/domain/paying/outcomes';
import { type Reason, showReason } from '@/domain/paying/showReason';
import type { CardWay } from '@/domain/paying/useCardPayment';
import { buyGiftCardByMoney, getGiftCardById, isNotSold } from '../giftCardCases';
import { amountsOf, type GiftCardSaleDetail, priceOf, type Purchase, withKnown } from '../purchase';
import { translate } from '../texts';

/** In the currency that it names, which may be another than the price's. */
type Receipt = { amount?: unknown; currency?: string | null } | null | undefined;
type Figures = {
  giftCard: GiftCardSaleDetail;
  /** The price of the gift card. */
  grandTotal: number;
  fee: number;
  total: number;
};

export const merchantOf = ({ fkUser, locale }: GiftCardSaleDetail) => ({
  fkUser: Number(fkUser),
  locale,
});

/** The merchant may have been closed meanwhile: others have gift cards too. */
function leadOn(outcome: Outcome<unknown>) {
  const isClosed = statusCodeOf(outcome) === ErrorCodeHandling.ACCOUNT_DEACTIVATED;
  const params = { isNeedNavigate: true, initialTab: 'giftCards' };
  return isClosed ? () => NavigationService.navigate('shoppingScreen', params) : undefined;
}

/** The step before says so too, and sells it no more. */
async function findSale({ idGiftItem: id }: GiftCardSaleDetail): Promise<Reason | undefined> {
  const outcome = await getGiftCardById({ id });
  if (outcome.kind !== 'refused' || !isNotSold(outcome.failure)) return undefined;
  return { message: translate('giftCardInfo.notSold'), goOn: NavigationService.goBack };
}

export function buyGiftCard({
  giftCard: loaded,
  amount,
  recipient,
  memo,
}: Purchase): CardWay<Figures, Receipt> {
  let giftCard = loaded;
  const way: CardWay<Figures, Receipt> = {
    async quote({ card }) {
      const { least, most, bounds } = amountsOf(giftCard);
      if (amount < least || amount > most) {
        return refused(translate('giftCardInfo.amount.input.errorMessage.inRange', bounds));
      }
      const grandTotal = priceOf(giftCard, amount);
      const fee = isCreditCard(card)
        ? await getCreditCardFee({ merchant: merchantOf(giftCard), amount: grandTotal })
        : accepted(0);
      if (fee.kind !== 'accepted') return fee;
      const total = roundMoney(grandTotal + fee.result);
      return accepted({
        choices: { card },
        figures: { giftCard, grandTotal, fee: fee.result, total },
      });
    },

    async quoteAnew(choices) {
      const outcome = await getGiftCardById({ id: giftCard.idGiftItem });
      if (outcome.kind !== 'accepted') return outcome;
      giftCard = withKnown(outcome.result, loaded);
      return way.quote(choices);
    },
    settles: ({ total }) => [total],

    pay: ({ choices: { card }, figures: { giftCard: agreed, total } }, pin) =>
      buyGiftCardByMoney({ giftCard: agreed, amount, recipient, memo, total, card, pin }),

    telling: () => ({ isPaymentFlow: true }),
    confirm: (operation, options) =>
      withPin(operation, {
        ...options,
        tell: (outcome) =>
          showReason(outcome, () => findSale(loaded), { ...options, onCallback: leadOn(outcome) }),
      }),
  };
  return way;
}
