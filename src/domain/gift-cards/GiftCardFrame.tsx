import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  concatTestID,
  Image,
  ImageBase,
  LightTheme,
  SkeletonPlaceholder,
  Touchable,
  type TouchableProps,
} from '@/common-ui';

type GiftCardFrameProps = Omit<TouchableProps, 'children' | 'style'> & {
  imageUrl?: string | null;
  imageThumbnailUrl?: string | null;
  /** Beside the picture, one below the other. */
  children: ReactNode;
  /** At the end of the row. */
  trailing?: ReactNode;
};

/** The paper that every gift card lies on, with its picture. */
export const GiftCardFrame = ({
  imageUrl,
  imageThumbnailUrl,
  children,
  trailing,
  ...rest
}: GiftCardFrameProps) => (
  <Touchable {...rest} style={styles.card}>
    <ImageBase source={images.gift_card} resizeMode="stretch" style={styles.paper} />
    <Image
      source={{ uri: imageUrl || undefined }}
      thumbnail={imageThumbnailUrl ? { uri: imageThumbnailUrl } : undefined}
      style={styles.picture}
      testID={concatTestID(rest.testID ?? '', 'image')}
    />
    <View style={styles.texts}>{children}</View>
    {trailing}
  </Touchable>
);

const { Item } = SkeletonPlaceholder;

/** Stands in for a gift card that is being loaded. */
export const GiftCardsItemSkeletonWithMemo = () => (
  <View style={styles.card}>
    <ImageBase source={images.gift_card} resizeMode="stretch" style={styles.paper} />
    <SkeletonPlaceholder>
      <Item style={styles.picture} />
    </SkeletonPlaceholder>
    <SkeletonPlaceholder style={styles.texts}>
      <Item width="85%" height={scaledSize.verticalScale(16)} />
      <Item width="50%" height={scaledSize.verticalScale(16)} />
      <Item width="100%" height={scaledSize.verticalScale(16)} />
    </SkeletonPlaceholder>
  </View>
);

/** The same in a list without cards, where a line stands above each row but the first. */
export const SkeletonGiftCards = ({ index }: { index: number }) => (
  <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.row}>
    <Item width={scaledSize.scale(128)} height={scaledSize.verticalScale(80)} />
    <Item style={[styles.bars, index > 0 && styles.line]}>
      {[1, 2, 3].map((bar) => (
        <Item key={bar} width="100%" height={scaledSize.verticalScale(18)} />
      ))}
    </Item>
  </SkeletonPlaceholder>
);

const { colors, images, radius, space } = LightTheme;
/** The paper's shadow lies beside the card. */
const shadow = scaledSize.scale(4);
const width = scaledSize.deviceWidth - 2 * (scaled(space[4]) - shadow);
const height = scaledSize.verticalScale(91);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width,
    height,
    gap: scaledSize.scale(12),
    paddingHorizontal: scaledSize.scale(16),
  },
  // Below the card lies its shadow.
  paper: { position: 'absolute', top: 0, left: 0, width, height: scaledSize.verticalScale(111) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaledSize.verticalScale(104),
    gap: scaled(space[3]),
  },
  bars: { flex: 1, height: '100%', justifyContent: 'space-evenly' },
  line: { borderTopWidth: 1, borderColor: colors.black12 },
  picture: {
    width: scaledSize.scale(120),
    height: scaledSize.scale(75),
    borderRadius: scaled(radius.lg),
  },
  texts: { flex: 1, height: scaledSize.scale(75), justifyContent: 'space-between' },
});
