import type { GiftCard } from './holdings';
import { kept } from './kept';
import type { Member } from './members';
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

/** The last figure makes the sum of all, every second one taken three times, end in 0. */
function withCheckDigit(figures: string): string {
  const sum = [...figures].reduce(
    (all, figure, index) => all + Number(figure) * (index % 2 ? 3 : 1),
    0,
  );
  return `${figures}${(10 - (sum % 10)) % 10}`;
}

const formats = ['QR', 'code-128', 'code-39', 'ean-13', 'pdf417'];

/** What a till reads. Merchants have scanners of every kind. */
export function codeOf({ id }: GiftCard) {
  const format = formats[id % formats.length]!;
  const isNumber = format === 'ean-13';
  const text = isNumber ? withCheckDigit(`471100${String(id).padStart(6, '0')}`) : `GC-${id}-4711`;
  return { format, text };
}

export type Redemption = {
  id: number;
  at: number;
  /** In cents. */
  amount: number;
  name: string;
  merchant: Merchant;
};

const aDay = 86_400_000;

/** The newest first. */
export const redemptionsOf = kept(({ idUsers, isBusy }: Member) =>
  Array.from({ length: isBusy ? 60 : 4 }, (_, index): Redemption => {
    const merchant = merchants[index % merchants.length]!;
    return {
      id: idUsers * 1_000 + index,
      at: Date.now() - (index * 9 + 3) * (isBusy ? aDay / 20 : aDay),
      amount: 450 + index * 125,
      name: `${merchant.name} Gift Card`,
      merchant,
    };
  }),
);
