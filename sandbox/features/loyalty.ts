import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { pageOf } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
import { merchants, type Merchant } from '../world/merchants';
import { toAmount } from '../world/money';
import { pushTo } from '../world/pushes';
import { Refusal } from '../world/refusal';

type LoyaltyCard = {
  campaign: number;
  coupon: number;
  merchant: Merchant;
  kind: 'punches' | 'stamps';
  all: number;
  collected: number;
  /** What stamps are collected for, in cents. */
  giftCard: number;
  /** How often its reward was given. */
  redeemed: number;
};

const cardsOf = kept(({ idUsers, isBusy }: Member) =>
  Array.from({ length: isBusy ? 23 : 4 }, (_, index): LoyaltyCard => {
    const isOfPunches = index % 2 === 0;
    return {
      campaign: idUsers * 100 + index,
      coupon: idUsers * 100 + index + 700_000,
      merchant: merchants[index % merchants.length]!,
      kind: isOfPunches ? 'punches' : 'stamps',
      all: isOfPunches ? 5 : 8,
      collected: 3,
      giftCard: 1_000,
      redeemed: 0,
    };
  }),
);

const codeOf = ({ campaign }: LoyaltyCard) => `pc${campaign}x`;

answerMembers({
  getPunkPlimSpecialforUserWallet({ input, world, member }) {
    return pageOf(cardsOf(member), input).map((card) => ({
      idCampaignSpecail: card.campaign,
      idCoupon: card.coupon,
      fkUser: card.merchant.fkUser,
      merchantName: card.merchant.name,
      logos: pictureAddress(world, card.merchant.name, 'logo'),
      ...(card.kind === 'punches'
        ? { categoryCard: 3, timeBuy: card.all, currentBuy: card.collected }
        : {
            categoryCard: 4,
            numberStamp: card.all,
            currentStamp: card.collected,
            fileNameIconStamp: pictureAddress(world, card.merchant.name, 'logo'),
            amountGift: toAmount(card.giftCard),
          }),
    }));
  },

  /** Its two ids come crossed. */
  punchCardQRCodeDetail({ input, member }) {
    const card = cardsOf(member).find(
      ({ campaign, coupon }) => coupon === input.idCampaignSpecail && campaign === input.idCoupon,
    );
    if (!card) throw new Refusal('card_not_found', 'There is no such card.');
    return [{ generationCode: codeOf(card), qrCode: '' }];
  },
});

/** A merchant scans a card: a full one is redeemed and starts anew, any other gets one punch more. */
function punch(member: Member, code: string, world: World) {
  const card = cardsOf(member).find((known) => codeOf(known).toUpperCase() === code);
  if (!card) throw new Error(`No merchant takes the card "${code}"`);
  if (card.collected >= card.all) {
    card.collected = 0;
    card.redeemed += 1;
    return;
  }
  card.collected += 1;
  pushTo(world, member, {
    title: card.merchant.name,
    body: 'Your card was punched.',
    data: {
      pushType: '24',
      allStar: String(card.all),
      countBuy: String(card.collected),
      senderName: card.merchant.name,
      logo: pictureAddress(world, card.merchant.name, 'logo'),
    },
  });
}

declare module '../control' {
  interface MemberChange {
    /** The code that was read off the screen. */
    punchCard?: string;
    loyaltyCards?: [];
  }
}
whenChanged({
  punchCard: punch,
  loyaltyCards: (member, none) => void cardsOf(member).splice(0, Infinity, ...none),
});
