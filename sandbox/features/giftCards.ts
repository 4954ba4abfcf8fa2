import { answerAnyone } from '../operations';
import { holds, listPage } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { type GiftCardOnSale, giftCardsOnSale } from '../world/giftCards';
import { bahamas, toAmount } from '../world/money';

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
