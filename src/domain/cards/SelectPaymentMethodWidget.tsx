import { type CardRecord, isSameCard } from './cardRecord';
import { SourcePicker, type SourcePickerStyles } from './SourcePicker';
import { sourceOf } from './source';

type SelectPaymentMethodWidgetProps = SourcePickerStyles & {
  cardList?: CardRecord[];
  /** The card that pays. */
  itemSelected?: CardRecord | null;
  /** Hears what the member touched. The mark moves with `itemSelected`. */
  onSelected?: (card: CardRecord) => void;
  touchable?: boolean;
  testID?: string;
};

/** The card that pays is in sight, whatever else is offered. */
const withPayer = (cards: CardRecord[], payer?: CardRecord | null) =>
  !payer?.tokenValue || cards.some((card) => isSameCard(card, payer)) ? cards : [payer, ...cards];

/** Lets the member choose the card or account that pays. */
export const SelectPaymentMethodWidget = ({
  cardList = [],
  itemSelected,
  onSelected,
  touchable = true,
  ...rest
}: SelectPaymentMethodWidgetProps) => (
  <SourcePicker
    {...rest}
    sources={withPayer(cardList, itemSelected).map(sourceOf)}
    selected={itemSelected?.tokenValue ?? undefined}
    onSelect={(token) => {
      const chosen = cardList.find(({ tokenValue }) => tokenValue === token);
      if (chosen) onSelected?.(chosen);
    }}
    disabled={!touchable}
  />
);
