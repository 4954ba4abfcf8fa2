import { useState } from 'react';
import { playable } from '@/common-ui';
import { sampleCards } from '@/domain/samples';
import type { CardRecord } from './cardRecord';
import { SelectPaymentMethodWidget as PlainWidget } from './SelectPaymentMethodWidget';

export default { title: 'Paying/SelectPaymentMethodWidget' };

const SelectPaymentMethodWidget = playable(PlainWidget, {
  controls: { touchable: true, isShowSeparator: true },
});

function Choosing({ cards }: { cards: CardRecord[] }) {
  const [card, setCard] = useState(cards[0]);
  return <SelectPaymentMethodWidget cardList={cards} itemSelected={card} onSelected={setCard} />;
}

/** The mark waits until it is known that the card may pay. */
function Checking() {
  return (
    <SelectPaymentMethodWidget
      cardList={sampleCards}
      itemSelected={0}
      customHandleSelectCard={({ card, onSuccess }) => setTimeout(() => onSuccess(card), 500)}
    />
  );
}

export const PaymentMethod = () => <Choosing cards={sampleCards.slice(0, 2)} />;
export const OneCard = () => <Choosing cards={sampleCards.slice(0, 1)} />;
export const CheckedFirst = () => <Checking />;
export const NoCard = () => <Choosing cards={[]} />;
