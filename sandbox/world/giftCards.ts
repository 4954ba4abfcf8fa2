import { merchants, type Merchant } from './merchants';

export type GiftCardOnSale = {
  id: number;
  name: string;
  merchant: Merchant;
  /** In cents. */
  least: number;
  most: number;
  discountPercent: number;
  mostPoints: number;
};

const kinds: Omit<GiftCardOnSale, 'id' | 'name' | 'merchant'>[] = [
  { least: 2_500, most: 2_500, discountPercent: 10, mostPoints: 0 },
  { least: 1_000, most: 50_000, discountPercent: 0, mostPoints: 0 },
  { least: 5_000, most: 5_000, discountPercent: 0, mostPoints: 15_000 },
  { least: 10_000, most: 10_000, discountPercent: 12.5, mostPoints: 2_500 },
];

/** Four of each merchant's. */
export const giftCardsOnSale: readonly GiftCardOnSale[] = merchants.flatMap((merchant) =>
  kinds.map((kind, index) => ({
    ...kind,
    id: merchant.fkUser * 10 + index,
    name: `${merchant.name} Gift Card`,
    merchant,
  })),
);
