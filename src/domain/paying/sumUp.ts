import type { Outcome } from '@/api';
import { roundMoney } from '@/core';
import { type CardRecord, isCreditCard } from '@/domain/cards/cardRecord';
import type { Discounts } from '@/domain/discounts/discounts';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { calculatePaymentAmount } from './amounts';
import { getCreditCardFee } from './feeCases';
import { accepted } from './outcomes';
import type { Quote } from './usePaying';

type Choices = Discounts & {
  card?: CardRecord;
  /** What one of the chosen points is worth. */
  pointRate?: number;
};

type Price = {
  merchant: StoreInfo;
  subTotal: number;
  merchantDiscount?: number;
  /** A tax, for example. */
  extra?: number;
};

export type Sum = {
  subTotal: number;
  couponDiscount: number;
  giftCardDiscount: number;
  pointDiscount: number;
  isDisabledPointRedemption: boolean;
  beforeFee: number;
  /** Of a credit card. */
  fee: number;
  grandTotal: number;
};

type Agreed = Pick<Sum, 'grandTotal' | 'giftCardDiscount' | 'pointDiscount'>;

/** What the member agrees to: gift cards and points are spent like money, and a coupon may give goods alone. */
export const agreedIn = (
  { grandTotal, giftCardDiscount, pointDiscount }: Agreed,
  { coupon }: Discounts,
) => [grandTotal, giftCardDiscount, pointDiscount, coupon?.idCoupon ?? 0];

/** What a payment comes to that is worked out here; the server knows the fee of a credit card alone. */
export async function sumUp<Chosen extends Choices>(
  choices: Chosen,
  price: Price,
): Promise<Outcome<Quote<Chosen, Sum>>> {
  const { merchant, subTotal } = price;
  const { card, giftCards } = choices;
  const sum = calculatePaymentAmount({ ...choices, ...price });
  const fee =
    card && isCreditCard(card)
      ? await getCreditCardFee({ merchant, amount: sum.totalAmount })
      : accepted(0);
  if (fee.kind !== 'accepted') return fee;
  return accepted({
    choices: {
      ...choices,
      // A coupon that leaves nothing to pay frees the gift cards again.
      giftCards: sum.giftCardDiscountAmount > 0 ? giftCards : undefined,
      points: sum.redeemPointValue,
    },
    figures: {
      subTotal,
      couponDiscount: sum.couponDiscountAmount,
      giftCardDiscount: sum.giftCardDiscountAmount,
      pointDiscount: sum.redeemPointDiscountValue,
      isDisabledPointRedemption: sum.isDisabledPointRedemption,
      beforeFee: sum.totalAmount,
      fee: fee.result,
      grandTotal: roundMoney(sum.totalAmount + fee.result),
    },
  });
}
