import type { CardGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { convertToNumberSafely, moneyOf, toldFigure } from '@/core';
import { translate } from '../texts';

/** A card on which the member collects at one merchant. */
export type LoyaltyCardRecord = NonNullable<
  ResultOf<typeof CardGQL.GetPunkPlimSpecialforUserWallet>
>[number];

/** What is collected: stamps for a gift card, punches for a reward. */
export const LoyaltyCardType = { PUNCH_CARD: 3, GREEN_STAMP: 4 } as const;

/** A punch card as its page is opened for it. The server takes its two ids for one another there. */
export type PunchCard = Pick<
  LoyaltyCardRecord,
  'idCampaignSpecail' | 'idCoupon' | 'currentBuy' | 'timeBuy' | 'merchantName'
> & { campaignDetail: string };

export const isStampCard = ({ categoryCard }: LoyaltyCardRecord) =>
  Number(categoryCard) === LoyaltyCardType.GREEN_STAMP;

/** How many there are on the card, and how many fill it. */
export function standOf(card: LoyaltyCardRecord) {
  const [all, collected] = isStampCard(card)
    ? [card.numberStamp, card.currentStamp]
    : [card.timeBuy, card.currentBuy];
  return { all: convertToNumberSafely(all), collected: convertToNumberSafely(collected) };
}

/** What a full card brings; '' where the server doesn't say. */
export function offerOf(card: LoyaltyCardRecord): string {
  const { all } = standOf(card);
  const form = all > 1 ? 'other' : 'one';
  if (!isStampCard(card)) return translate(`loyaltyCards.collectPunch.${form}`, { punch: all });
  const worth = toldFigure(card.amountGift);
  return worth === undefined
    ? ''
    : translate(`loyaltyCards.collectStamp.${form}`, {
        stamp: all,
        amount: moneyOf(worth, undefined, true).replace(' ', '\u00a0'),
      });
}

export const punchCardOf = (card: LoyaltyCardRecord): PunchCard => ({
  idCampaignSpecail: card.idCoupon,
  idCoupon: card.idCampaignSpecail,
  currentBuy: card.currentBuy,
  timeBuy: card.timeBuy,
  merchantName: card.merchantName,
  campaignDetail: offerOf(card),
});
