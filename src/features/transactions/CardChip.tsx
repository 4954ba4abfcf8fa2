import { scaled } from '@/core';
import { Image, SelectionChip, withIconResizeHOC } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getBasicCardIcon, getBasicCardTitleWithLast4 } from '@/domain/cards/titles';

type CardChipProps = { card: CardRecord; isChosen: boolean; onChoose: (cardToken: string) => void };

/** A card to choose, by its picture, its name and its last digits. */
export function CardChip({ card, isChosen, onChoose }: CardChipProps) {
  const { tokenValue, accountType, cardType, cardInfo } = card;
  const picture = cardInfo?.logo || cardInfo?.bgImgUrl;
  return (
    <SelectionChip
      text={getBasicCardTitleWithLast4(card)}
      focused={isChosen}
      onPress={() => onChoose(tokenValue ?? '')}
      leading={
        picture ? (
          <Image source={{ uri: picture }} rounded style={{ width: side, height: side }} />
        ) : (
          withIconResizeHOC(getBasicCardIcon(accountType, cardType), { s: 20 })
        )
      }
      testID="card_chip"
    />
  );
}

const side = scaled(20);
