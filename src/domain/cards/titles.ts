import type { IconPicture } from '@/icons';
import { LightTheme } from '@/common-ui';
import type { CardRecord } from './cardRecord';
import { translate, type TextKey } from './texts';
import { AccountType } from './vocabulary';
import { WalletItem } from './WalletItem';

type Text = string | null | undefined;

const titles: Partial<Record<string, TextKey>> = {
  [AccountType.SAND_DOLLAR_CARD]: 'payment.cardTitle.sandDollarCard',
  [AccountType.DEFAULT_CASH_CARD]: 'payment.cardTitle.ondaloCashCard',
  [AccountType.CREDIT_CARD]: 'payment.cardTitle.creditDebitCard',
  [AccountType.MASTER_CASH_CARD]: 'payment.cardTitle.creditDebitCard',
  [AccountType.BANK_CARD]: 'payment.cardTitle.bankCard',
};

/** What a kind of card is called; whatever isn't a card stands for cash at a store. */
export const getBasicCardTitle = (accountType: Text): string =>
  translate(titles[accountType ?? ''] ?? 'payment.cashAtStore');

const longest = 32;
/** The digits behind a name tell cards apart: a long one leaves them in sight. */
const shortened = (name: string) =>
  name.length > longest ? `${name.slice(0, longest).trimEnd()}…` : name;

/** "Credit/Debit Card *4242"; cards that the platform issues go by their product's name. */
export function getBasicCardTitleWithLast4({ accountType, cardInfo, last4 }: CardRecord): string {
  const isNamed =
    accountType === AccountType.DEFAULT_CASH_CARD || accountType === AccountType.SAVING_CARD;
  const isCard = accountType !== AccountType.MASTER_CASH_CARD && titles[accountType ?? ''];
  if (!isNamed && !isCard) return translate('payment.cashAtStore');
  const title = (isNamed && cardInfo?.name) || (isCard ? getBasicCardTitle(accountType) : '');
  return `${shortened(title)} *${last4 ?? ''}`.trimStart();
}

/** The same for the cards of a payment form. */
export const getBasicPaymentSubsectionCardTitleWithLast4 = (card: {
  brandName?: Text;
  last4?: Text;
}): string => `${shortened(card.brandName ?? '')} *${card.last4 ?? ''}`;

const { icons } = LightTheme.components;

export function getBasicCardIcon(accountType: Text, cardType?: Text): IconPicture {
  if (accountType === AccountType.SAND_DOLLAR_CARD) return icons.sandDollarCardIcon;
  if (accountType === AccountType.BANK_CARD) return icons.bankCard;
  if (accountType !== AccountType.CREDIT_CARD) return icons.ondaloCardIcon;
  return icons[WalletItem.getLogoNameForCreditCard(cardType, 'visaMasterJCBCard')];
}
