import { kept } from './kept';
import type { Member } from './members';
import { merchants, type Merchant } from './merchants';

/** The numbers are the platform's: a share of the price, goods for goods, an amount, a free thing. */
type CouponKind = 2 | 3 | 4 | 5;

export type Coupon = {
  idCoupon: number;
  /** The same coupon as payments name it. */
  idCampaign: number;
  kind: CouponKind;
  name: string;
  code: string;
  merchant: Merchant;
  percentOff: number;
  /** In cents, as the voucher is. */
  maxOff: number;
  voucher: number;
  isUsed: boolean;
};

export type GiftCard = { id: number; name: string; merchant: Merchant; value: number };

const kinds: [CouponKind, string][] = [
  [2, '15% off'],
  [4, '5 dollars off'],
  [3, 'Two for one'],
  [5, 'A free treat'],
];

const merchantAt = (index: number) => merchants[index % merchants.length]!;

const count = ({ isBusy }: Member) => (isBusy ? 60 : 8);

/** The coupons that a merchant gives out. */
export const offersOf = (merchant: Merchant) =>
  kinds.map(([kind, name]) => ({
    kind,
    name: `${name} at ${merchant.name}`,
    merchant,
    percentOff: kind === 2 ? 15 : 0,
    maxOff: kind === 2 ? 1_200 : 0,
    voucher: kind === 4 || kind === 5 ? 500 : 0,
  }));

export const couponsOf = kept((member: Member) =>
  Array.from({ length: count(member) }, (_, index): Coupon => {
    const { idUsers } = member;
    return {
      ...offersOf(merchantAt(Math.floor(index / kinds.length)))[index % kinds.length]!,
      idCoupon: idUsers * 100 + index,
      idCampaign: idUsers * 100 + index + 500_000,
      code: `SAVE${idUsers}${index}`,
      isUsed: false,
    };
  }),
);

export const giftCardsOf = kept((member: Member) =>
  Array.from({ length: count(member) }, (_, index): GiftCard => {
    const merchant = merchantAt(Math.floor(index / 2));
    const name = `${merchant.name} Gift Card`;
    const value = index % 2 ? 3_000 : 2_500;
    return { id: member.idUsers * 100 + index, name, merchant, value };
  }),
);
