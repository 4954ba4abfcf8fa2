import { useState } from 'react';
import { playable, samplePicture } from '@/common-ui';
import { PaymentCardSelector as PlainPaymentCardSelector } from './PaymentCardSelector';

export default { title: 'Drawers/PaymentCardSelector' };

const PaymentCardSelector = playable(PlainPaymentCardSelector, {});

const cards = [
  {
    paymentMethod: 'CASH_CARD',
    brandName: 'Cash Card',
    last4: '4568',
    balance: 1234.5,
    cardLogo: samplePicture('#2E7D5B'),
  },
  {
    paymentMethod: 'CREDIT_CARD',
    brandName: 'Visa',
    last4: '4242',
    cardLogo: samplePicture('#455A9C'),
  },
  {
    paymentMethod: 'SAND_DOLLAR_CARD',
    brandName: 'Sand Dollar',
    last4: '0017',
    balance: 20,
    cardLogo: samplePicture('#177F90'),
  },
].map((card) => ({ ...card, walletSubsection: card.last4, cardNumber: card.last4 }));

export function ThreeCards() {
  const [card, setCard] = useState<(typeof cards)[number]>();
  return (
    <PaymentCardSelector
      cardList={cards}
      cardSelected={card}
      setCardSelected={(chosen) => setCard(cards.find((one) => one.last4 === chosen.last4))}
    />
  );
}
