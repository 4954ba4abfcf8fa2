import { useState } from 'react';
import { type CardRecord, isSameCard } from './cardRecord';
import { SourcePicker, type SourcePickerStyles } from './SourcePicker';
import { sourceOf } from './source';

type Payer = {
  cardList?: CardRecord[];
  /** The card that pays, or its place in the list; where that has none, the first one pays. */
  itemSelected?: CardRecord | number | null;
  /** Names the card that pays by its token, in place of `itemSelected`. */
  tokenValueSelected?: string;
};

type SelectPaymentMethodWidgetProps = SourcePickerStyles &
  Payer & {
    /** Hears what the member touched. The mark moves with the card that pays. */
    onSelected?: (card: CardRecord) => void;
    /** Hears it in place of `onSelected`, and moves the mark by `onSuccess` once that card may pay. */
    customHandleSelectCard?: (choice: {
      card: CardRecord;
      onSuccess: (card: CardRecord) => void;
    }) => void;
    touchable?: boolean;
    testID?: string;
  };

function payerIn({ cardList = [], itemSelected, tokenValueSelected }: Payer) {
  if (tokenValueSelected)
    return cardList.find(({ tokenValue }) => tokenValue === tokenValueSelected);
  return typeof itemSelected === 'number' ? (cardList[itemSelected] ?? cardList[0]) : itemSelected;
}

/** The card that pays is in sight, whatever else is offered. */
const withPayer = (cards: CardRecord[], payer?: CardRecord | null) =>
  !payer?.tokenValue || cards.some((card) => isSameCard(card, payer)) ? cards : [payer, ...cards];

/** Lets the member choose the card or account that pays. */
export function SelectPaymentMethodWidget({
  cardList = [],
  itemSelected,
  tokenValueSelected,
  onSelected,
  customHandleSelectCard,
  touchable = true,
  isShowSeparator = true,
  ...rest
}: SelectPaymentMethodWidgetProps) {
  const named = payerIn({ cardList, itemSelected, tokenValueSelected });
  const token = named?.tokenValue;
  const [mark, setMark] = useState<{ token: typeof token; taken?: CardRecord }>({ token });
  // The owner has named another one since.
  if (mark.token !== token) setMark({ token });
  const payer = mark.taken ?? named;

  function choose(card: CardRecord) {
    if (!customHandleSelectCard) return onSelected?.(card);
    customHandleSelectCard({
      card,
      onSuccess: (taken) => setMark((now) => ({ ...now, taken })),
    });
  }
  return (
    <SourcePicker
      {...rest}
      isShowSeparator={isShowSeparator}
      sources={withPayer(cardList, payer).map(sourceOf)}
      selected={payer?.tokenValue ?? undefined}
      onSelect={(id) => {
        const chosen = cardList.find(({ tokenValue }) => tokenValue === id);
        if (chosen) choose(chosen);
      }}
      disabled={!touchable}
    />
  );
}
