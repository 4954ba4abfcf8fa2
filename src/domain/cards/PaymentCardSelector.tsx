import { AppService, toMoneyString } from '@/core';
import { SourcePicker } from './SourcePicker';
import { getBasicPaymentSubsectionCardTitleWithLast4 } from './titles';

export const PAYMENT_METHOD = {
  CREDIT_CARD: 'CREDIT_CARD',
  CASH_CARD: 'CASH_CARD',
  SAND_DOLLAR_CARD: 'SAND_DOLLAR_CARD',
} as const;

/** A card as payment forms name it. */
type PaymentCard = {
  walletSubsection: string;
  cardNumber?: string;
  paymentMethod?: string;
  brandName?: string;
  last4?: string;
  cardLogo?: string;
  balance?: number;
  currency?: string;
};

const sourceOf = (card: PaymentCard) => ({
  id: card.walletSubsection,
  title: getBasicPaymentSubsectionCardTitleWithLast4(card),
  subTitle:
    card.paymentMethod === PAYMENT_METHOD.CREDIT_CARD
      ? ''
      : toMoneyString(card.balance, { symbol: card.currency || AppService.instance.currency }),
  image: card.cardLogo,
});

type PaymentCardSelectorProps = {
  cardList?: PaymentCard[];
  cardSelected?: PaymentCard | null;
  setCardSelected?: (card: PaymentCard) => void;
  testID?: string;
};

/** Picks among the cards that a payment form offers. */
export const PaymentCardSelector = ({
  cardList = [],
  cardSelected,
  setCardSelected,
  testID,
}: PaymentCardSelectorProps) => (
  <SourcePicker
    sources={cardList.map(sourceOf)}
    selected={cardSelected?.walletSubsection}
    onSelect={(id) => {
      const chosen = cardList.find(({ walletSubsection }) => walletSubsection === id);
      if (chosen) setCardSelected?.(chosen);
    }}
    testID={testID}
  />
);
