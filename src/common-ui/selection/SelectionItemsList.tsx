import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moneyOf, scaled, scaledSize } from '@/core';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { Mark } from './Mark';

export const OptionType = { radio: 1, checkbox: 2 } as const;

type Locale = { currency?: string };
type Option = { id: string | number; valueAttribute?: string; priceByAttribute?: number };

export type OptionReport<Item> = {
  id?: string | number;
  /** In the order in which they were chosen. */
  listOptionsSelected: Item[];
  name?: string;
};

type SelectionItemsListProps<Item> = {
  optionLabel?: string;
  optionItems?: Item[];
  /** One of `OptionType`: with any other, there is nothing to choose. */
  optionType?: number;
  onSelectRadio?: (report: OptionReport<Item>) => void;
  onSelectCheckBox?: (report: OptionReport<Item>) => void;
  locale?: Locale;
  itemListId?: string | number;
  name?: string;
  testID?: string;
};

/** The values of one of a product's attributes, with what each adds to the price. */
export function SelectionItemsList<Item extends Option>({
  optionLabel,
  optionItems = [],
  optionType,
  onSelectRadio,
  onSelectCheckBox,
  locale,
  itemListId,
  name,
  testID = 'options',
}: SelectionItemsListProps<Item>) {
  const [chosen, setChosen] = useState<Item[]>([]);
  /** The same, also of taps that a busy phone hands over before it draws the first. */
  const newest = useRef(chosen);
  const isRadio = optionType === OptionType.radio;
  const isKnown = isRadio || optionType === OptionType.checkbox;
  const OptionItem = isRadio ? RadioOptionItem : CheckboxOptionItem;

  function press(option: Item) {
    const { current: before } = newest;
    const left = before.filter(({ id }) => id !== option.id);
    const isTakenBack = left.length < before.length;
    newest.current = isTakenBack ? left : [...(isRadio ? [] : left), option];
    const report = isRadio ? onSelectRadio : onSelectCheckBox;
    report?.({ id: itemListId, listOptionsSelected: newest.current, name });
    setChosen(newest.current);
  }

  return (
    <View role={isRadio ? 'radiogroup' : 'group'} {...makeTestAttributes(testID)}>
      <Text variants="bodyLargeBold" testID={concatTestID(testID, 'label')}>
        {optionLabel}
      </Text>
      {isKnown &&
        optionItems.map((option, index) => {
          const isChosen = chosen.some(({ id }) => id === option.id);
          return (
            <OptionItem
              key={option.id}
              selected={isChosen}
              onPress={() => press(option)}
              label={option.valueAttribute}
              price={option.priceByAttribute}
              last={index < optionItems.length - 1}
              locale={locale}
              testID={`${testID}_${isRadio ? 'radio' : 'checkbox'}_${index}`}
            />
          );
        })}
    </View>
  );
}

type OptionItemProps = {
  selected?: boolean;
  onPress?: () => void;
  label?: string;
  price?: number;
  /** True draws a line below, which the last row has none of. */
  last?: boolean;
  locale?: Locale;
  testID?: string;
};

export const RadioOptionItem = (props: OptionItemProps) => <OptionRow {...props} isRadio />;
export const CheckboxOptionItem = (props: OptionItemProps) => <OptionRow {...props} />;

function OptionRow({
  selected = false,
  onPress,
  label,
  price,
  last = false,
  locale,
  testID = 'option',
  isRadio = false,
}: OptionItemProps & { isRadio?: boolean }) {
  return (
    <View {...makeTestAttributes(testID)}>
      <Touchable
        role={isRadio ? 'radio' : 'checkbox'}
        aria-checked={selected}
        onPress={onPress}
        style={styles.row}
        {...makeTestAttributes(concatTestID(testID, 'item'))}
      >
        <View {...makeTestAttributes(concatTestID(testID, 'check'))}>
          <Mark isOn={selected} isRound={isRadio} offColor={colors.grayscale40} />
        </View>
        <Text
          variants="bodyLarge"
          numberOfLines={1}
          style={styles.label}
          testID={concatTestID(testID, 'label')}
        >
          {label}
        </Text>
        <Text variants="bodyLarge" numberOfLines={1} testID={concatTestID(testID, 'price')}>
          {price === undefined ? '' : moneyOf(price, locale?.currency)}
        </Text>
      </Touchable>
      {last && <View style={styles.line} {...makeTestAttributes(concatTestID(testID, 'line'))} />}
    </View>
  );
}

const { colors, space } = LightTheme;
const markSide = scaled(20);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    paddingVertical: scaled(space[4]),
  },
  label: { flex: 1 },
  line: {
    height: scaledSize.verticalScale(1),
    marginLeft: markSide + scaled(space[3]),
    backgroundColor: colors.grayscale12,
  },
});
