import { AccountType } from '@/domain/cards/vocabulary';
import type { Discounts } from '@/domain/discounts/discounts';
import { hasCoupon } from '@/domain/paying/amounts';

export type PaymentVersion = 1 | 1.5 | 2;

const cashCards: unknown[] = [AccountType.DEFAULT_CASH_CARD, AccountType.MASTER_CASH_CARD];

export const hasExtras = ({ coupon, giftCards, points }: Discounts): boolean =>
  hasCoupon(coupon) || Object.keys(giftCards ?? {}).length > 0 || !!points;

/** Which of the server's payments takes a card: 2 is the newest, 1 the one that takes them all. */
export function getPaymentVersion(
  accountType: string | null | undefined,
  isWithExtras = false,
): PaymentVersion {
  if (!cashCards.includes(accountType)) return 1;
  return isWithExtras ? 1.5 : 2;
}
