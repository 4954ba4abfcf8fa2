import type { GiftCardGQL } from '@/api';
import { convertToNumberSafely } from '@/core';
import { roundMoney } from '@/domain/paying/amounts';
import type { RecipientRecord } from '@/domain/recipients/recipient';

type Answer = NonNullable<(typeof GiftCardGQL.GetGiftCardByIdQuery)['answer']>;

/** A gift card on sale, with all that its buyer can read about it. */
export type GiftCardSaleDetail = NonNullable<Answer['result']>;

export type Purchase = {
  id: string;
  giftCard: GiftCardSaleDetail;
  /** What the gift card will hold. */
  amount: number;
  recipient: RecipientRecord;
  memo: string;
};

type Bounds = Partial<Pick<GiftCardSaleDetail, 'minValue' | 'maxValue'>>;

/** What can be bought: any amount of a range, or the one that there is. */
export function amountsOf({ minValue, maxValue }: Bounds) {
  const least = convertToNumberSafely(minValue);
  const most = convertToNumberSafely(maxValue);
  return { least, most: Math.max(least, most), isRange: most > least };
}

export const priceOf = ({ discount }: GiftCardSaleDetail, amount: number): number =>
  roundMoney(amount - (convertToNumberSafely(discount) * amount) / 100);

/** The member's own entry has no `idPlims`: there alone it stands in `fkUser`. */
export const receiverPlimIdOf = (recipient: RecipientRecord): string =>
  String(('idPlims' in recipient ? recipient.idPlims : recipient.fkUser) ?? '');
