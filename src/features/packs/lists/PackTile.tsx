import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, LightTheme, OldPrice, SkeletonPlaceholder, Text, Touchable } from '@/common-ui';
import { tileWidth } from '../PackPage';

type PackTileProps = {
  picture?: string | null;
  title?: string | null;
  /** Of a pack: what it is about. */
  subTitle?: string | null;
  /** Of what can be bought. */
  price?: string;
  worth?: string;
  onPress: () => void;
  testID: string;
};

/** A pack, or one of those that it holds. */
export const PackTile = memo(function PackTile(props: PackTileProps) {
  const { picture, title, subTitle, price, worth, onPress, testID } = props;
  return (
    <Touchable onPress={onPress} style={styles.tile} testID={testID}>
      <Image
        source={{ uri: picture ?? undefined }}
        style={styles.picture}
        testID={`${testID}_image`}
      />
      <Text variants="bodyBold" style={styles.title} testID={`${testID}_title`}>
        {title}
      </Text>
      {!!subTitle && (
        <Text variants="caption" color={colors.secondaryText} testID={`${testID}_subTitle`}>
          {subTitle}
        </Text>
      )}
      {!!worth && (
        <OldPrice variants="caption" color={colors.secondaryText} testID={`${testID}_value`}>
          {worth}
        </OldPrice>
      )}
      {!!price && (
        <Text variants="bodyBold" color={colors.primary} testID={`${testID}_price`}>
          {price}
        </Text>
      )}
    </Touchable>
  );
});

const { Item } = SkeletonPlaceholder;

/** Stands in for one that is being loaded. */
export const PackTileSkeleton = () => (
  <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.bars}>
    <Item style={styles.picture} />
    <Item width={tileWidth} height={scaledSize.verticalScale(18)} />
    <Item width={116} height={scaledSize.verticalScale(18)} />
  </SkeletonPlaceholder>
);

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  tile: { width: tileWidth },
  picture: {
    width: tileWidth,
    height: scaledSize.verticalScale(144),
    borderRadius: scaled(radius.lg),
  },
  title: { paddingTop: scaled(space[3]), paddingBottom: scaled(space[1]) },
  bars: { gap: scaled(space[3]) },
});
