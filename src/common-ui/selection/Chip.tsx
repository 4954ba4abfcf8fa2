import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { scaled, toMoneyString, translate } from '@/core';
import { Box } from '../box';
import type { BoxStyleProps } from '../box/properties';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { IconBase, type IconSource } from '../icon-button';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';
import { AppVectorIcons } from '../vector-icons';

export const ChipVariants = { saleoff: 'saleoff', cashback: 'cashback' } as const;
export const ChipSize = { large: 'large', small: 'small' } as const;
export const ChipViewingModeConst = {
  active: 'active',
  readOnly: 'readOnly',
  disabled: 'disabled',
} as const;

type ChipVariant = keyof typeof ChipVariants;
type ViewingMode = keyof typeof ChipViewingModeConst;

type ChipProps = Pick<BoxStyleProps, 'marginLeft' | 'marginRight'> & {
  value?: number | string;
  variant?: ChipVariant;
  /** Used without a variant. */
  chipColor?: string;
  textColor?: string;
  testID?: string;
};

function labelOf(value: ChipProps['value'], variant?: ChipVariant) {
  if (typeof value !== 'number' || !variant) return value;
  if (variant === 'saleoff') return translate('percent', { percent: value });
  const points = toMoneyString(value, { shorten: true, forceDecimalDigits: false });
  return `+${translate('pts', { value: points })}`;
}

/** A small tag: what a store takes off, or gives back. */
export function Chip({
  value,
  variant,
  chipColor,
  textColor,
  testID = 'chip',
  ...rest
}: ChipProps) {
  const ground = variant ? grounds[variant] : chipColor;
  return (
    <Box
      {...rest}
      center
      radius="full"
      backgroundColor={ground}
      style={styles.chip}
      {...makeTestAttributes(testID)}
    >
      <Text
        variants="caption"
        color={variant ? colors.white : textColor}
        testID={concatTestID(testID, 'title')}
      >
        {labelOf(value, variant)}
      </Text>
    </Box>
  );
}

type ChipCustomProps = {
  children?: ReactNode;
  size?: keyof typeof ChipSize;
  viewingMode?: ViewingMode;
  disabled?: boolean;
  chipColor?: string;
  textColor?: string;
  icon?: IconSource;
  /** Used without an icon. */
  leftIconSource?: ImageSourcePropType;
  onLeftIconPress?: () => void;
  /** Given, the chip ends in a cross, whose press calls `onRightIconPress` where there is one. */
  onClose?: () => void;
  onRightIconPress?: () => void;
  onPress?: () => void;
  overrideChipStyle?: StyleProp<ViewStyle>;
  contentChipStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A chip that can hold an icon, and be taken away. */
export function ChipCustom({
  children,
  size = 'small',
  viewingMode = 'active',
  disabled = false,
  chipColor = colors.primary,
  textColor = colors.lightText,
  icon,
  leftIconSource,
  onLeftIconPress,
  onClose,
  onRightIconPress = onClose,
  onPress,
  overrideChipStyle,
  contentChipStyle,
  testID = 'chip',
}: ChipCustomProps) {
  const isDisabled = disabled || viewingMode === 'disabled';
  const height = size === 'large' ? 28 : 24;
  const ink = isDisabled ? colors.placeholder : colors.lightText;
  const picture = icon ?? leftIconSource;
  const body = (
    <>
      {!!picture && (
        <Touchable disabled={isDisabled || !onLeftIconPress} onPress={onLeftIconPress} reach={8}>
          <IconBase source={picture} size={height - 8} color={ink} useRawColor={!icon} />
        </Touchable>
      )}
      <Text
        numberOfLines={1}
        style={[
          styles.label,
          { fontSize: height / 2, color: isDisabled ? colors.placeholder : textColor },
          contentChipStyle,
        ]}
      >
        {children}
      </Text>
      {!!onClose && !isDisabled && (
        <Touchable aria-label={translate('remove')} onPress={onRightIconPress} reach={16}>
          <AppVectorIcons
            type="MaterialCommunityIcons"
            name="close"
            size={height / 2}
            color={ink}
          />
        </Touchable>
      )}
    </>
  );
  const look = [
    styles.custom,
    { height, backgroundColor: isDisabled ? colors.line : chipColor },
    overrideChipStyle,
  ];
  if (!onPress)
    return (
      <View style={look} {...makeTestAttributes(testID)}>
        {body}
      </View>
    );
  return (
    <Touchable onPress={onPress} style={look} {...makeTestAttributes(testID)}>
      {body}
    </Touchable>
  );
}

type ChipSelectionProps = {
  chips: ChipCustomProps[];
  itemDistance?: number;
  viewingMode?: ViewingMode;
};

/** What has been chosen so far, as chips in a box like a field's. */
export const ChipSelection = ({
  chips,
  itemDistance = 4,
  viewingMode = 'active',
}: ChipSelectionProps) => (
  <View style={[styles.box, viewingMode !== 'active' && styles.locked]}>
    <View style={styles.chips}>
      {chips.map((chip, index) => (
        <ChipCustom
          key={index}
          overrideChipStyle={{ margin: itemDistance }}
          viewingMode={viewingMode}
          {...chip}
        />
      ))}
    </View>
    <AppVectorIcons
      type="MaterialCommunityIcons"
      name="chevron-right"
      size={24}
      color={colors.black60}
    />
  </View>
);

const { colors, fontConfig, radius, sizes } = LightTheme;
const grounds: Record<ChipVariant, string> = {
  saleoff: colors.palette.promotion1,
  cashback: colors.palette.promotion2draff,
};

const styles = StyleSheet.create({
  chip: { paddingHorizontal: scaled(6) },
  custom: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 10,
    borderRadius: radius.full,
  },
  label: { flexShrink: 1, fontFamily: fontConfig.Figtree[600].normal },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: sizes[3],
    padding: sizes[1],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors.black12,
    backgroundColor: colors.white,
  },
  locked: { backgroundColor: colors.black8 },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
});
