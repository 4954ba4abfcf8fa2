import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import type { IconBuilder, IconPicture } from '@/icons';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Image } from '../image';
import type { ImageCoreProps } from '../image/ImageCore';
import { SkeletonPlaceholder } from '../loading';
import { Mark } from '../selection/Mark';
import { Row, type RowTexts } from '../selection/Row';
import { LightTheme } from '../theme';
import { alpha } from '../theme/alpha';

/** "outline" frames each row; between the others their drawer draws lines. */
export type ItemVariant = 'outline' | 'outline-only-bottom';

export type ItemDrawerProps = RowTexts & {
  image?: ImageCoreProps;
  borderImage?: boolean;
  /** A circle; else a wider picture with small corners. */
  roundedImage?: boolean;
  icon?: IconPicture | IconBuilder;
  /** Gives the icon the brand's colour in place of its own. */
  useColorPrimary?: boolean;
  /** Small pictures, for flags and places. */
  isCountryCode?: boolean;
  /** One of several that can be chosen: it ends in a checkbox. */
  isMultipleSelected?: boolean;
  isSelected?: boolean;
  /** Its texts wrap, and it grows with them. */
  isMultiLine?: boolean;
  itemVariant?: ItemVariant;
  /** Of a chosen row's frame, and of its checkbox. */
  colorActive?: string;
  backgroundColorActive?: string;
  colorUnActive?: string;
  backgroundColorUnActive?: string;
  isLoading?: boolean;
  onPress?: () => void;
  testID?: string;
};

/** A picture gets more room where several can be chosen. */
function leastHeight(isMultiple: boolean, hasPicture: boolean): number {
  const [step, least] = isMultiple && hasPicture ? [sizes[16], 64] : [sizes[14], 56];
  return Math.max(scaledSize.verticalScale(step), least);
}

/** A choice in a drawer. The drawer decides what pressing it does. */
export const ItemDrawer = memo(function ItemDrawer({
  title = '',
  subTitle,
  image,
  borderImage = true,
  roundedImage = true,
  icon,
  useColorPrimary = false,
  isCountryCode = false,
  isMultipleSelected = false,
  isSelected = false,
  isMultiLine = false,
  itemVariant = 'outline',
  colorActive = colors.primary,
  backgroundColorActive = alpha(colors.primary, 0.04),
  colorUnActive = colors.black12,
  backgroundColorUnActive = colors.white,
  isLoading = false,
  onPress,
  testID,
  ...texts
}: ItemDrawerProps) {
  const [isPressed, setPressed] = useState(false);
  const isFramed = itemVariant === 'outline';
  const side = scaledSize.scale(isCountryCode ? sizes[6] : sizes[10]);
  const pictureSize = { width: roundedImage ? side : scaledSize.scale(sizes[16]), height: side };
  const part = (role: string) => testID && concatTestID(testID, role);

  const look = [
    { minHeight: leastHeight(isMultipleSelected, !!(image || icon)) },
    styles.row,
    { backgroundColor: backgroundColorUnActive },
    isFramed && [styles.framed, { borderColor: colorUnActive }],
    isFramed && isSelected && { borderColor: colorActive, backgroundColor: backgroundColorActive },
  ];

  if (isLoading)
    return (
      <View style={look}>
        <SkeletonPlaceholder>
          <View style={styles.skeleton}>
            <SkeletonPlaceholder.Item width={40} height={40} borderRadius={20} />
            <SkeletonPlaceholder.Item flex={1} height={20} borderRadius={4} />
          </View>
        </SkeletonPlaceholder>
      </View>
    );

  const leading = (image || icon) && (
    <View style={styles.pictures}>
      {image && (
        <Image
          {...image}
          testID={testID}
          style={[
            pictureSize,
            { borderRadius: roundedImage ? radius.full : radius.sm },
            borderImage && styles.pictureFrame,
          ]}
        />
      )}
      {icon && (
        <View
          style={[styles.icon, { width: side, height: side }]}
          {...(testID && makeTestAttributes(concatTestID(testID, 'icon')))}
        >
          {withIconResizeHOC(icon, {
            s: isCountryCode ? sizes[6] : sizes[10],
            color: useColorPrimary ? colors.primary : undefined,
          })}
        </View>
      )}
    </View>
  );
  const trailing = isMultipleSelected ? (
    <Mark isOn={isSelected || isPressed} color={colorActive} />
  ) : (
    isSelected && <Mark isOn isRound size={scaledSize.verticalScale(isFramed ? 24 : 19)} />
  );

  return (
    <Row
      {...texts}
      title={title}
      subTitle={subTitle}
      titleLines={isMultiLine ? 0 : 1}
      subTitleLines={isMultiLine ? 0 : 1}
      leading={leading}
      trailing={trailing}
      role={isMultipleSelected ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={look}
      titleTestID={part('title')}
      subTitleTestID={part('subtitle')}
      {...(testID && makeTestAttributes(concatTestID(testID, 'button')))}
    />
  );
});

const { borderWidths, colors, radius, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    gap: scaled(space[4]),
    paddingVertical: scaled(space[2]),
  },
  framed: {
    paddingHorizontal: scaled(space[4]),
    borderWidth: borderWidths.tiny,
    borderRadius: scaled(radius.lg),
  },
  pictures: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
  pictureFrame: { borderWidth: borderWidths.tiny, borderColor: colors.black12 },
  icon: { alignItems: 'center', justifyContent: 'center' },
  skeleton: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
});
