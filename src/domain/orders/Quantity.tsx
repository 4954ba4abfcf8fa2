import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  concatTestID,
  IconButton,
  LightTheme,
  makeTestAttributes,
  removeNonNumericChars,
  Text,
  TextInputBase,
  typing,
} from '@/common-ui';
import { translate } from './texts';

export type QuantityProps = {
  /** Any text puts the label before it. */
  title?: string;
  /** What there are so many of: its field and its buttons say it, too. */
  of?: string | null;
  quantity?: number;
  isDisableMinus?: boolean;
  isDisablePlus?: boolean;
  editable?: boolean;
  maxLength?: number;
  onMinusPress?: () => void;
  onPlusPress?: () => void;
  /** Hears the number that is typed, 0 for an empty field. */
  onChangeQuantity?: (quantity: number) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  testID?: string;
};

/** How many of something. Its caller holds the number, and decides what a press or a digit makes of it. */
export function Quantity({
  title,
  of,
  quantity,
  isDisableMinus = false,
  isDisablePlus = false,
  editable = true,
  maxLength = 9,
  onMinusPress,
  onPlusPress,
  onChangeQuantity,
  onFocus,
  onBlur,
  testID = '',
}: QuantityProps) {
  const label = translate('buyProduct.quantity');
  const what = of ? `: ${of}` : '';
  const rowID = concatTestID(testID, 'quantity');
  return (
    <View style={styles.row} {...makeTestAttributes(rowID)}>
      {!!title && (
        <Text variants="bodyLargeBold" style={styles.title} testID={rowID}>
          {label}
        </Text>
      )}
      <IconButton
        icon={components.icons.minusIconQuantity}
        accessibilityLabel={translate('buyProduct.oneLess') + what}
        disabled={isDisableMinus}
        onPress={onMinusPress}
        {...button}
        testID={concatTestID(testID, 'minus_icon')}
      />
      <TextInputBase
        {...typing.digits}
        accessibilityLabel={label + what}
        value={quantity?.toString() ?? ''}
        editable={editable}
        maxLength={maxLength}
        clearButtonMode="never"
        contextMenuHidden
        selectTextOnFocus
        onChangeText={(text) => onChangeQuantity?.(Number(removeNonNumericChars(text)))}
        onFocus={onFocus}
        onBlur={onBlur}
        style={styles.number}
        testID={concatTestID(testID, 'quantity_number')}
      />
      <IconButton
        icon={components.icons.plusIconQuantity}
        accessibilityLabel={translate('buyProduct.oneMore') + what}
        disabled={isDisablePlus}
        onPress={onPlusPress}
        {...button}
        testID={concatTestID(testID, 'plus_icon')}
      />
    </View>
  );
}

const { components, space } = LightTheme;
const button = { size: 24, isFixSize: true } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[1]) },
  title: { flex: 1 },
  // As the field takes them: lengths of the design.
  number: { width: 64, height: 36, paddingLeft: 4, paddingRight: 4, textAlign: 'center' },
});
