import {
  __hasDecimals,
  capitalizeEachWord,
  convertToNumberSafely,
  moneyOf,
  toMoneyString,
} from '@/core';

type Figure = string | number | boolean | null;

/** A gift card that is for sale. */
export type GiftCardModel = {
  readonly idGiftPlim?: Figure;
  readonly nameGiftCard?: string | null;
  readonly imageGiftCard?: string | null;
  readonly minValue?: Figure;
  readonly maxValue?: Figure;
  readonly maxPoint?: Figure;
  /** In percent. */
  readonly storeDiscount?: Figure;
  readonly locale?: { readonly currency?: string | null } | null;
};

/** A gift card that the member can spend at the merchant. */
export type ScanQRGiftCardBaseInfo = {
  id?: string | number | boolean | null;
  name?: string | null;
  img?: string | null;
  thumb?: string | null;
  currency?: string | null;
  /** What is left on it. */
  cert_value?: string | number | boolean | null;
  type?: string | number | boolean | null;
  locale?: { currency?: string | null } | null;
};

/** What a gift card's tile shows. */
export type GiftCardsItemViewModel = {
  title: string;
  body: string;
  imageUrl: string;
  /** Shown until the picture is there, and when it can't be had. */
  imageThumbnailUrl?: string;
  discountRibbonString?: string;
  pointRibbonString?: string;
};

export function fromGiftCardModelToGiftCardsItemViewModel(
  giftCard: GiftCardModel,
): GiftCardsItemViewModel {
  const { nameGiftCard, imageGiftCard, minValue, maxValue, locale } = giftCard;
  const { currency } = locale ?? {};
  const [least, most] = [moneyOf(minValue, currency), moneyOf(maxValue, currency)];
  const discount = convertToNumberSafely(giftCard.storeDiscount);
  const points = convertToNumberSafely(giftCard.maxPoint);
  return {
    title: capitalizeEachWord(nameGiftCard ?? ''),
    body: least === most ? least : `${least} - ${most}`,
    imageUrl: imageGiftCard ?? '',
    imageThumbnailUrl: imageGiftCard ?? undefined,
    discountRibbonString: discount ? `${-discount}%` : '',
    pointRibbonString: points
      ? toMoneyString(points, { shorten: true, forceDecimalDigits: __hasDecimals })
      : '',
  };
}

export function fromScanQRGiftCardBaseInfoToGiftCardsItemViewModel(
  giftCard: ScanQRGiftCardBaseInfo,
): GiftCardsItemViewModel {
  const { name, cert_value, currency, img, thumb, locale } = giftCard;
  return {
    title: capitalizeEachWord(name ?? ''),
    body: moneyOf(cert_value, currency ?? locale?.currency),
    imageUrl: img ?? '',
    imageThumbnailUrl: thumb ?? '',
  };
}
