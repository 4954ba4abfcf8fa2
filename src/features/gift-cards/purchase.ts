import type { GiftCardGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { __hasDecimals, toMoneyString, roundMoney } from '@/core';
import { calculateMerchantDiscountAmount } from '@/domain/paying/amounts';
import { toldPrice } from '@/domain/paying/figures';
import type { RecipientRecord } from '@/domain/recipients/recipient';

/** A gift card on sale, with all that its buyer can read about it. */
export type GiftCardSaleDetail = ResultOf<typeof GiftCardGQL.GetGiftCardByIdQuery>;

export type Purchase = {
  id: string;
  giftCard: GiftCardSaleDetail;
  /** What the gift card will hold. */
  amount: number;
  recipient: RecipientRecord;
  memo: string;
};

type Bounds = Partial<Pick<GiftCardSaleDetail, 'minValue' | 'maxValue'>>;
type Known = Bounds & Pick<GiftCardSaleDetail, 'idGiftItem'>;

/** A record may leave out what was known before. */
export const withKnown = (sold: GiftCardSaleDetail, known: Known): GiftCardSaleDetail => ({
  ...sold,
  idGiftItem: sold.idGiftItem ?? known.idGiftItem,
  minValue: sold.minValue ?? known.minValue ?? null,
  maxValue: sold.maxValue ?? known.maxValue ?? null,
});

const written = (amount: number) => toMoneyString(amount, { forceDecimalDigits: __hasDecimals });

/** What can be bought: any amount of a range, or the one that there is. */
export function amountsOf({ minValue, maxValue }: Bounds) {
  const least = toldPrice(minValue) ?? 0;
  const most = Math.max(least, toldPrice(maxValue) ?? 0);
  const bounds = { minAmount: written(least), maxAmount: written(most) };
  return { least, most, isRange: most > least, bounds };
}

/** Nobody is paid for buying one, whatever discount the server tells of. */
export const priceOf = ({ discount }: GiftCardSaleDetail, amount: number): number =>
  Math.max(0, roundMoney(amount - calculateMerchantDiscountAmount(discount, amount)));

/** The member's own entry has no `idPlims`: there alone it stands in `fkUser`. */
export const receiverPlimOf = (recipient: RecipientRecord) =>
  'idPlims' in recipient ? recipient.idPlims : recipient.fkUser;
