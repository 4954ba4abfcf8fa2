import { moneyOf } from '@/core';
import { LightTheme } from '@/common-ui';
import type { IconPicture } from '@/icons';
import { type CardRecord, holdsMoney } from './cardRecord';
import { getBasicCardIcon, getBasicCardTitleWithLast4 } from './titles';
import { AccountType } from './vocabulary';

/** One end of a money movement, as pickers and rows show it. */
export type Source = {
  id: string;
  title: string;
  subTitle?: string;
  /** An address; the icon stands in for one that is missing. */
  image?: string;
  icon?: IconPicture;
};

/** "BSD 1,234.50"; nothing for cards whose balance only their bank knows. */
export const balanceOf = (card: CardRecord): string =>
  holdsMoney(card) ? moneyOf(card.balance, card.currency) : '';

function pictureOf({ accountType, cardType, cardInfo }: CardRecord) {
  if (accountType === AccountType.DEFAULT_CASH_CARD)
    return {
      image: cardInfo?.logo ?? undefined,
      icon: LightTheme.components.icons.cashCardDefaultIcon,
    };
  const image =
    accountType === AccountType.SAVING_CARD ? (cardInfo?.bgImgUrl ?? undefined) : undefined;
  return { image, icon: getBasicCardIcon(accountType, cardType) };
}

export const sourceOf = (card: CardRecord): Source => ({
  id: card.tokenValue ?? '',
  title: getBasicCardTitleWithLast4(card),
  subTitle: balanceOf(card),
  ...pictureOf(card),
});
