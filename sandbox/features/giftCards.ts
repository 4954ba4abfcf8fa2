import { whenChanged } from '../control';
import { answerAnyone, answerMembers, type MembersQuestion } from '../operations';
import { contentPage, holds, listPage } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { billOf } from '../world/bill';
import { cardOf } from '../world/cards';
import { codeOf, type GiftCardOnSale, giftCardsOnSale, redemptionsOf } from '../world/giftCards';
import { type GiftCard, giftCardsOf } from '../world/holdings';
import { moveMoney } from '../world/ledger';
import { merchants } from '../world/merchants';
import { bahamas, currency, reducedBy, shown, toAmount, toCents } from '../world/money';
import { checkPin, pay } from '../world/paying';
import { pushTo } from '../world/pushes';
import { Refusal } from '../world/refusal';

const offerRecord = (world: World, offer: GiftCardOnSale) => ({
  idGiftPlim: offer.id,
  nameGiftCard: offer.name,
  imageGiftCard: pictureAddress(world, offer.name, 'giftCard'),
  merchantId: offer.merchant.fkUser,
  minValue: toAmount(offer.least),
  maxValue: toAmount(offer.most),
  maxPoint: offer.mostPoints,
  storeDiscount: offer.discountPercent,
  locale: bahamas,
});

function offerOf(id: unknown): GiftCardOnSale {
  const offer = giftCardsOnSale.find((known) => known.id === Number(id));
  if (!offer) throw new Refusal('gift_card_not_found', 'This gift card is no longer sold.');
  return offer;
}

/** Whoever has this wallet: a member, or a merchant who keeps no gift cards here. */
function receiverOf({ members }: World, plimId: unknown) {
  const member = members.find(({ fkPlim }) => fkPlim === Number(plimId));
  const isMerchant = merchants.some(({ idPlims }) => idPlims === Number(plimId));
  if (!member && !isMerchant) throw new Refusal('recipient_not_found', 'There is no such member.');
  return member;
}

function buy({ input, world, member }: MembersQuestion) {
  checkPin(member, input.walletPin, 'invalid_wallet_pin');
  const { merchant, name, least, most, discountPercent } = offerOf(input.giftId);
  const value = toCents(input.amountOrigin);
  if (value < least || value > most)
    throw new Refusal('invalid_amount', 'There is no gift card of this amount.');
  const receiver = receiverOf(world, input.receiverPlimId);
  const price = reducedBy(value, discountPercent);
  // The merchant's own discount is for goods.
  const bill = billOf(member, { ...merchant, discountPercent: 0 }, price);
  const card = cardOf(member, input.sourceCardToken);
  const { amount } = pay(world, member, card, merchant, bill, toCents(input.amount));
  const giftCard = { id: world.nextId(), name, merchant, value };
  if (receiver) giftCardsOf(receiver).unshift(giftCard);
  return { amount: toAmount(-amount), currency };
}

/** Every second merchant has many places. */
function placesOf(member: MembersQuestion['member'], id: unknown) {
  const merchant = giftCardsOf(member).find((held) => held.id === Number(id))?.merchant;
  if (!merchant) return [];
  const { name, fkUser, city } = merchant;
  return Array.from({ length: fkUser % 2 ? 23 : 2 }, (_, index) => ({
    merchantId: fkUser,
    merchantName: name,
    merchantLocation: `${index + 1} Bay Street, ${city}`,
  }));
}

answerAnyone({
  getListGiftCard({ input, world }) {
    const wanted = giftCardsOnSale.filter(
      ({ name, merchant }) =>
        holds(name, input.keyword) &&
        (!input.merchantId || merchant.fkUser === Number(input.merchantId)),
    );
    return listPage(
      wanted.map((offer) => offerRecord(world, offer)),
      input,
    );
  },
});

answerMembers({
  getGiftCardById({ input, world }) {
    const offer = offerOf(input.idGiftItem);
    const { name, merchant } = offer;
    return {
      idGiftItem: offer.id,
      fkUser: merchant.fkUser,
      displayName: name,
      imgCard: pictureAddress(world, name, 'giftCard'),
      isGiftPlim: 1,
      minValue: toAmount(offer.least),
      maxValue: toAmount(offer.most),
      discount: offer.discountPercent,
      description: `<p><b>${name}</b> is good for anything that ${merchant.name} sells.</p>`,
      usageInstructions:
        '<ol><li>Open the gift card in your wallet.</li><li>Show its code to the cashier.</li></ol>',
      mainTermsAndConditions:
        'What is left on the gift card stays there. It can’t be changed into cash.',
      currency,
      locale: bahamas,
    };
  },
  buyGiftCardByMoney: buy,
  getNumberOfRedeemableLocations: ({ input, member }) => placesOf(member, input.giftCardId).length,
  getListRedeemableLocations({ input, member, world }) {
    const places = placesOf(member, input.giftCardId).map((place) => ({
      ...place,
      merchantLogo: pictureAddress(world, place.merchantName, 'logo'),
    }));
    return listPage(places, { ...input, pageIndex: Number(input.pageIndex) + 1 });
  },
  getGiftCardRedemptionHistory({ input, member, world }) {
    const { startTimestamp, endTimeStamp, pageIndex } = input;
    const wanted = redemptionsOf(member).filter(
      ({ at }) => at >= Number(startTimestamp) && at <= Number(endTimeStamp),
    );
    const page = contentPage(wanted, { ...input, pageIndex: Number(pageIndex) + 1 });
    return {
      ...page,
      content: page.content.map(({ id, at, amount, name, merchant }) => ({
        id,
        referenceId: `REF${id}`,
        transactionDate: at,
        timestamp: at,
        nameCategory: 'gift_card_redemption_at',
        destPlimInfo: {
          name: merchant.name,
          imageMedium: pictureAddress(world, merchant.name, 'logo'),
        },
        giftCardReportInfo: { giftcardName: name },
        source: { amount: toAmount(amount) },
      })),
    };
  },
});

declare module '../control' {
  interface MemberChange {
    redeemAtTill?: { code: string; amount: number };
  }
}

function redeem(giftCard: GiftCard, amount: number) {
  if (giftCard.value < amount) throw new Error('There is not enough on the gift card');
  giftCard.value -= amount;
}

whenChanged({
  /** A cashier takes an amount from the gift card whose code was read off the screen. */
  redeemAtTill(member, { code, amount }, world) {
    const giftCard = giftCardsOf(member).find((held) => codeOf(held).text === code);
    if (!giftCard) throw new Error(`No gift card has the code "${code}"`);
    const { name, merchant } = giftCard;
    const cents = toCents(amount);
    redeem(giftCard, cents);
    moveMoney(world, { what: 'redemption', from: name, to: merchant.name, amount: cents });
    const redemption = { id: world.nextId(), at: Date.now(), amount: cents, name, merchant };
    redemptionsOf(member).unshift(redemption);
    pushTo(world, member, {
      title: 'Gift card redeemed',
      body: `You paid ${shown(cents)} at ${merchant.name}.`,
      data: {
        pushType: '18',
        moneySpent: String(amount),
        senderName: merchant.name,
        logo: pictureAddress(world, merchant.name, 'logo'),
      },
    });
  },
});
