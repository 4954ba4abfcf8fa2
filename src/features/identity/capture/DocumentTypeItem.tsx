import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';

type DocumentTypeItemProps<Value> = {
  title: string;
  subtitle?: string;
  isSelected?: boolean;
  /** What `onSelect` is called with. */
  value: Value;
  onSelect: (value: Value) => void;
  disabled?: boolean;
  testID: string;
};

/** One kind of document to choose from. */
export const DocumentTypeItem = <Value,>({
  title,
  subtitle,
  isSelected = false,
  value,
  onSelect,
  disabled,
  testID,
}: DocumentTypeItemProps<Value>) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    disabled={disabled}
    onPress={() => onSelect(value)}
    style={[styles.item, isSelected && styles.selected]}
    testID={testID}
  >
    <View style={styles.texts}>
      <Text variants="bodyLarge" numberOfLines={1}>
        {title}
      </Text>
      {!!subtitle && (
        <Text variants="body" color={colors.black60} numberOfLines={1}>
          {subtitle}
        </Text>
      )}
    </View>
    {isSelected
      ? withIconResizeHOC(icons.doneFilledCustom, { s: 24, color: colors.primary })
      : withIconResizeHOC(icons.radioUnchecked, { s: 24 })}
  </Touchable>
);

const { colors, components, radius, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    minHeight: Math.max(scaledSize.verticalScale(56), 48),
    paddingHorizontal: scaled(space[4]),
    borderWidth: 1,
    borderRadius: scaled(radius.lg),
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.primary, backgroundColor: colors.primaryOpacity4 },
  texts: { flex: 1 },
});
