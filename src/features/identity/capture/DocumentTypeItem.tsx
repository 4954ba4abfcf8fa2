import { StyleSheet } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';

type DocumentTypeItemProps = {
  title: string;
  isSelected: boolean;
  onSelect: () => void;
  testID: string;
};

/** One kind of document to choose from. */
export const DocumentTypeItem = ({
  title,
  isSelected,
  onSelect,
  testID,
}: DocumentTypeItemProps) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    onPress={onSelect}
    style={[styles.item, isSelected && styles.selected]}
    testID={testID}
  >
    <Text variants="bodyLarge" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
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
  title: { flex: 1 },
});
