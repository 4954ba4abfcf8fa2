import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  Image,
  ImageBase,
  LightTheme,
  Loading,
  SkeletonPlaceholder,
  Text,
  Touchable,
} from '@/common-ui';
import { termOf } from '@/domain/coupons/couponWords';
import type { CouponRecord } from '@/domain/coupons/coupon';
import { translate } from '../texts';
import { specialValue } from './specialValue';

type CampaignCardProps = {
  campaign: CouponRecord;
  state?: 'adding' | 'added';
  onAdd: () => void;
  testID: string;
};

/** A coupon or special of the store, with the button that takes it along. */
export function CampaignCard({ campaign, state, onAdd, testID }: CampaignCardProps) {
  const words = translate(state === 'added' ? 'storeDetail.added' : 'storeDetail.add');
  return (
    <View style={styles.card} testID={testID}>
      <ImageBase source={images.coupon_card} resizeMode="stretch" style={styles.paper} />
      <View style={styles.texts}>
        <Text variants="bodyLarge" color={colors.black87} numberOfLines={2}>
          {campaign.couponName}
        </Text>
        <View>
          <Text variants="bodyLargeBold" color={colors.primary} numberOfLines={1}>
            {specialValue(campaign)}
          </Text>
          <Text variants="caption" color={colors.secondaryText} numberOfLines={1}>
            {termOf(campaign, 'expireDate')}
          </Text>
        </View>
      </View>
      <View style={styles.side}>
        <Image source={{ uri: campaign.imageShow ?? undefined }} rounded style={styles.picture} />
        <Touchable
          aria-label={`${words}: ${campaign.couponName ?? ''}`}
          disabled={!!state}
          onPress={onAdd}
          reach={8}
          style={[styles.buttonSize, styles.button, !!state && styles.disabled]}
          testID={`${testID}_add`}
        >
          {state === 'adding' ? (
            <Loading size="small" color={colors.white} />
          ) : (
            <Text variants="bodyBold" color={colors.white}>
              {words}
            </Text>
          )}
        </Touchable>
      </View>
    </View>
  );
}

const { Item } = SkeletonPlaceholder;

/** Stands in for one that is being loaded. */
export const CampaignPlaceholder = () => (
  <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.card}>
    <Item style={styles.texts}>
      <Item width="100%" height={scaled(20)} />
      <Item width={scaled(100)} height={scaled(20)} />
    </Item>
    <Item style={styles.side}>
      <Item style={styles.picture} borderRadius={face / 2} />
      <Item style={styles.buttonSize} />
    </Item>
  </SkeletonPlaceholder>
);

const { colors, images, lineHeights, opacity } = LightTheme;
export const cardWidth = scaledSize.scale(272);
const face = scaledSize.scale(44);
const edge = scaledSize.scale(12);
/** On a narrow phone the paper shrinks more than the words on it. */
const wordsHeight = 3 * lineHeights.body1 + lineHeights.caption;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: cardWidth,
    height: Math.max(scaledSize.scale(108), wordsHeight + 2 * edge),
    padding: edge,
  },
  paper: { ...StyleSheet.absoluteFill },
  texts: { width: scaledSize.scale(160), justifyContent: 'space-between' },
  side: { width: scaledSize.scale(64), alignItems: 'center', justifyContent: 'space-between' },
  picture: { width: face, height: face },
  buttonSize: {
    width: scaledSize.scale(64),
    height: scaledSize.scale(28),
    borderRadius: scaledSize.scale(8),
  },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary },
  disabled: { opacity: opacity[40] },
});
