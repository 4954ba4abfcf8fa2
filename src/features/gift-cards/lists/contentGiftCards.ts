import { HomeGQL, StoreDetailGQL } from '@/api';
import type { GiftCardModel } from '@/domain/gift-cards/giftCardWords';
import { type ContentAsked, contentCase } from '@/domain/merchants/contentCase';

export type ContentPage = Omit<ContentAsked, 'latitude' | 'longitude'>;

const askContent = contentCase(
  'homeTab/getHomeContentDetail',
  HomeGQL.HomeContent.GetHomeContentGiftcardQuery,
  StoreDetailGQL.CategoriesQuery.GetCategoryDetailGiftcardQuery,
);

/** What is told of a gift card here has other names than elsewhere. */
export async function getHomeContentGiftCardDetail(asked: ContentAsked) {
  const outcome = await askContent(asked);
  if (outcome.kind !== 'accepted') return outcome;
  const giftCards = outcome.result.map((item): GiftCardModel => ({
    ...item,
    idGiftPlim: 'idGiftItem' in item ? (item.idGiftItem as GiftCardModel['idGiftPlim']) : undefined,
    nameGiftCard: item.displayName,
    imageGiftCard: item.imgThumbnail,
    storeDiscount: item.discount,
  }));
  return { ...outcome, result: giftCards };
}
