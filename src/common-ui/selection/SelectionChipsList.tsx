import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize, translate } from '@/core';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { SelectionChip } from './SelectionChip';

type Chip = { id?: string | number; value?: string; disabled?: boolean };

type SelectionChipsListProps<Item> = {
  chipList: Item[];
  /** Chosen by the caller. It may hold the compared field alone. */
  chipSelect?: Partial<Item> | null;
  /** Hears of a chip that is pressed, also when that takes the choice back. */
  onSelected?: (chip: Item) => void;
  title?: string;
  hasError?: boolean;
  textError?: string;
  /** The field that tells chips apart. */
  attributeCompare?: keyof Item & string;
  testID?: string;
};

/** Chips of which one can be chosen. */
export function SelectionChipsList<Item extends Chip>({
  chipList,
  chipSelect,
  onSelected,
  title,
  hasError = false,
  textError = translate('errorSelectAttributes', { amount: 1 }),
  attributeCompare = 'id',
  testID = 'chips',
}: SelectionChipsListProps<Item>) {
  const idOf = (chip: Partial<Item> | null | undefined) => chip?.[attributeCompare];
  const [chosen, setChosen] = useState(() => idOf(chipSelect));
  const [imposed, setImposed] = useState(() => idOf(chipSelect));
  if (idOf(chipSelect) !== imposed) {
    setImposed(idOf(chipSelect));
    if (chipSelect) setChosen(idOf(chipSelect));
  }

  return (
    <View>
      <View style={styles.heading}>
        <Text variants="bodyLargeBold" color={colors.grayscale80} testID={`${testID}_title`}>
          {title}
        </Text>
        {hasError && (
          <View style={styles.error}>
            {withIconResizeHOC(components.icons.errorOutlineCustom, { s: 20, color: colors.error })}
            <Text role="alert" variants="body" color={colors.error} testID={`${testID}_text_error`}>
              {textError}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.chips}>
        {chipList.map((chip, index) => {
          const isChosen = chosen !== undefined && idOf(chip) === chosen;
          return (
            <SelectionChip
              key={index}
              text={chip.value}
              disabled={chip.disabled}
              focused={isChosen}
              onPress={() => {
                setChosen((before) => (before === idOf(chip) ? undefined : idOf(chip)));
                onSelected?.(chip);
              }}
              style={styles.chip}
              testID={`${testID}_item_${index}`}
            />
          );
        })}
      </View>
    </View>
  );
}

const { colors, components, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(space[2]),
    marginBottom: scaled(space[3]),
  },
  error: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[1]) },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: scaled(sizes[2]),
    rowGap: scaled(sizes[3]),
  },
  chip: { minWidth: scaledSize.scale(sizes[20]) },
});
