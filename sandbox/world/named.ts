import type { Input } from '../operations';
import { pictureAddress } from '../pictures';
import type { World } from '.';
import { billOf, type Bill, type Extras } from './bill';
import type { Transaction } from './history';
import { couponsOf, giftCardsOf, type Coupon } from './holdings';
import type { Member } from './members';
import type { Merchant } from './merchants';
import { currency, inCents, toAmount } from './money';
import { Refusal } from './refusal';

/** What a payment names beside its amount. Its form and the payment itself name coupons differently. */
type Named = Pick<Extras, 'discountPercent'> & {
  idCoupon?: unknown;
  idCampaign?: unknown;
  giftCards?: unknown[];
  points?: unknown;
};

/** What an amount in cents comes to with all that a payment names. */
export function billFor(member: Member, merchant: Merchant, amount: number, named: Named): Bill {
  const { idCoupon, idCampaign, giftCards = [], points, discountPercent } = named;
  const isHere = (held: { merchant: Merchant }) => held.merchant === merchant;
  const isMeant = (held: Coupon) =>
    held.idCoupon === Number(idCoupon) || held.idCampaign === Number(idCampaign);
  const coupon = couponsOf(member).filter(isHere).find(isMeant);
  if (!coupon && (idCoupon ?? idCampaign)) throw new Refusal('coupon_not_found');
  return billOf(member, merchant, amount, {
    discountPercent,
    coupon,
    giftCards: giftCards.map((wanted) => {
      const giftCard = giftCardsOf(member)
        .filter(isHere)
        .find(({ id }) => id === Number(wanted));
      if (!giftCard?.value) throw new Refusal('money_not_enough_for_gift_plim');
      return giftCard;
    }),
    points: Number(points) || 0,
  });
}

/** The older operations take their lists as JSON text, and an empty one as no text. */
const written = (text: unknown) => (text ? (JSON.parse(String(text)) as Input[]) : []);
export const namedInTexts = (input: Input): Named => ({
  idCampaign: written(input.couponArray)[0]?.idCouponsTransaction,
  giftCards: written(input.giftPlimArray).map(({ transId }) => transId),
  points: input.pointRedeem,
});
/** What the member was shown, in cents. */
export const agreedTo = (plimInfo: unknown) =>
  plimInfo ? inCents(Number(JSON.parse(String(plimInfo)).amount)) : undefined;

export const receiptOf = (world: World, { name }: Merchant, transaction: Transaction) => ({
  transactionId: transaction.id,
  referenceId: transaction.referenceId,
  amount: toAmount(-transaction.amount),
  fee: toAmount(transaction.fee),
  userFee: toAmount(transaction.fee),
  last4: transaction.last4,
  timestamp: transaction.at,
  currency,
  merchantName: name,
  imagePaySuccess: pictureAddress(world, name, 'logo'),
  userInfo: { name, imageMedium: pictureAddress(world, name, 'logo') },
});
