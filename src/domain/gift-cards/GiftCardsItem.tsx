import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { concatTestID, LightTheme, Mark, Text } from '@/common-ui';
import { FoldRibbon } from './FoldRibbon';
import { GiftCardFrame } from './GiftCardFrame';
import type { GiftCardsItemViewModel } from './giftCardWords';

type GiftCardsItemProps<Item> = GiftCardsItemViewModel & {
  /** What a press hands back. */
  item: Item;
  onPress?: (item: Item) => void;
  checked?: boolean;
  /** One of several that can be chosen. */
  visibleCheckBox?: boolean;
  testID?: string;
};

function GiftCardsItem<Item>({
  item,
  onPress,
  title,
  body,
  imageUrl,
  imageThumbnailUrl,
  discountRibbonString,
  pointRibbonString,
  checked = false,
  visibleCheckBox = false,
  testID = '',
}: GiftCardsItemProps<Item>) {
  const part = (name: string) => concatTestID(testID, name);
  return (
    <GiftCardFrame
      imageUrl={imageUrl}
      imageThumbnailUrl={imageThumbnailUrl}
      onPress={() => onPress?.(item)}
      {...(visibleCheckBox && { role: 'checkbox', 'aria-checked': checked })}
      testID={testID}
      trailing={
        <>
          {visibleCheckBox && (
            <View testID={part('check')}>
              <Mark isOn={checked} offColor={colors.grayscale40} />
            </View>
          )}
          <View style={styles.ribbons} pointerEvents="none">
            <FoldRibbon
              text={pointRibbonString}
              leftThemeIcon={components.icons.iconPoint}
              backgroundColor={colors.palette.pointColor}
              edgeColor={colors.palette.pointEdgeColor}
              edgeHeight={edge}
              testID={part('point_ribbon')}
            />
            <FoldRibbon
              text={discountRibbonString}
              backgroundColor={colors.palette.discountColor}
              edgeColor={colors.palette.discountEdgeColor}
              edgeHeight={edge}
              testID={part('discount_ribbon')}
            />
          </View>
        </>
      }
    >
      <Text
        variants="bodyLargeBold"
        numberOfLines={1}
        style={(!!pointRibbonString || !!discountRibbonString) && styles.underRibbons}
        testID={part('title')}
      >
        {title}
      </Text>
      <Text variants="body" numberOfLines={2} testID={part('caption')}>
        {body}
      </Text>
    </GiftCardFrame>
  );
}

/** A gift card as lists show it. */
export const GiftCardsItemWithMemo = memo(GiftCardsItem) as typeof GiftCardsItem;

const { colors, components, space } = LightTheme;
const edge = scaledSize.scale(10);

const styles = StyleSheet.create({
  underRibbons: { marginTop: scaled(space[2]) },
  ribbons: {
    position: 'absolute',
    flexDirection: 'row',
    top: -scaledSize.verticalScale(10),
    right: scaledSize.scale(24),
    gap: scaled(space[1]),
  },
});
