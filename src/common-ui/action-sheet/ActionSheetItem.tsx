import { isValidElement, type ComponentType, type ReactElement } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { scaleXStyleRTL } from '../helpers/direction';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { Row } from '../selection/Row';
import { LightTheme } from '../theme';
import { AppVectorIcons } from '../vector-icons';

/** Something that a member can choose to do. */
export type SheetAction = {
  /** Reported when it is chosen. */
  key?: string;
  title?: string;
  subTitle?: string;
  /** A picture is drawn larger beside two lines of text. */
  leadingIcon?: ReactElement | ImageSourcePropType;
  leadingIconStyle?: StyleProp<ImageStyle>;
  trailingIcon?: ReactElement | ComponentType;
  /** Ends the row in an arrow, in place of the trailing icon. */
  isNavigate?: boolean;
  styleItem?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

type ActionSheetItemProps = Omit<SheetAction, 'key'> & { disabled?: boolean; testID: string };

export function ActionSheetItem({
  title,
  subTitle,
  leadingIcon,
  leadingIconStyle,
  trailingIcon: Trailing,
  isNavigate = false,
  disabled = false,
  styleItem,
  onPress,
  testID,
}: ActionSheetItemProps) {
  const leading = isValidElement(leadingIcon)
    ? leadingIcon
    : leadingIcon && (
        <Image
          source={leadingIcon}
          style={[subTitle ? styles.large : styles.small, leadingIconStyle]}
          {...makeTestAttributes(concatTestID(testID, 'leading_icon'))}
        />
      );
  const arrow = (
    <View
      style={{ transform: [{ scaleX: scaleXStyleRTL() }] }}
      {...makeTestAttributes(concatTestID(testID, 'trailing_icon'))}
    >
      <AppVectorIcons
        type="MaterialCommunityIcons"
        name="chevron-right"
        size={scaled(iconSizes[2])}
        color={colors.black60}
      />
    </View>
  );
  const own = isValidElement(Trailing) ? Trailing : Trailing && <Trailing />;

  return (
    <Row
      title={title}
      titleVariant="h6"
      subTitle={subTitle}
      subTitleLines={2}
      leading={leading}
      trailing={isNavigate ? arrow : own}
      onPress={onPress}
      disabled={disabled}
      style={[styles.item, disabled && styles.disabled, styleItem]}
      titleTestID={concatTestID(testID, 'title')}
      subTitleTestID={concatTestID(testID, 'sub_title')}
      {...makeTestAttributes(testID)}
    />
  );
}

const { borderWidths, colors, iconSizes, opacity, radius, space } = LightTheme;
const square = (side: number) => ({
  width: scaledSize.scale(side),
  height: scaledSize.scale(side),
});

const styles = StyleSheet.create({
  item: {
    gap: scaled(space[4]),
    minHeight: scaledSize.verticalScale(56),
    paddingVertical: scaled(space[3]),
    paddingHorizontal: scaled(space[4]),
    borderWidth: borderWidths.tiny,
    borderColor: colors.black12,
    borderRadius: scaled(radius.lg),
  },
  disabled: { opacity: opacity[40] },
  small: square(iconSizes[2]),
  large: square(iconSizes[5]),
});
