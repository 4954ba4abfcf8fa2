import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common-ui';
import { CardFace, faceSize } from './CardFace';
import { isUnsettled, pressOf } from './cardPress';
import type { CardRecord } from './cardRecord';
import { CreditCardChip } from './CreditCardChip';
import type { InteractionType } from './vocabulary';

type CardItemProps = {
  card: CardRecord;
  /** What a touch is for, and with it where it leads. */
  interactionType?: InteractionType;
  /** The card that is loaded from this one. */
  targetCard?: CardRecord;
  readOnly?: boolean;
  disabled?: boolean;
  isBalanceLoading?: boolean;
  /** The member has removed it here. */
  onRemoved?: () => void;
  testID?: string;
};

/** A card or account of the member's. Its state has a press of its own, also where the card has none. */
export const CardItem = memo(function CardItem({
  card,
  interactionType,
  targetCard,
  readOnly = false,
  disabled = false,
  isBalanceLoading = false,
  onRemoved,
  testID = 'card',
}: CardItemProps) {
  const press = readOnly ? undefined : pressOf(card, { interactionType, targetCard });
  const face = <CardFace card={card} isBalanceLoading={isBalanceLoading} testID={testID} />;
  return (
    <View style={faceSize}>
      {press ? (
        <Touchable disabled={disabled} onPress={press} testID={testID}>
          {face}
        </Touchable>
      ) : (
        <View testID={testID}>{face}</View>
      )}
      {isUnsettled(card) && (
        <View style={styles.chip}>
          <CreditCardChip card={card} onRemoved={onRemoved} testID={testID} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ chip: { position: 'absolute', top: 0, right: 0 } });
