import { StyleSheet, View } from 'react-native';
import { scaledSize } from '@/core';
import { VerticalList, type VerticalListProps } from '@/common-ui';
import { CouponItem, SkeletonItem } from '@/domain/coupons/CouponItem';
import type { ShownCoupon } from '@/domain/coupons/couponWords';
import { CouponType } from '@/domain/coupons/coupon';
import { translate } from '../texts';

type Special = ShownCoupon & {
  readonly imageSpecial?: string | null;
  readonly campaignType?: number | null;
};

/** What is free shows no value, whatever else it says. */
const shownOf = (special: Special): ShownCoupon => ({
  ...special,
  imageUrl: special.imageSpecial,
  ...(special.campaignType === CouponType.CampaignTypeFreeStuff && { couponType: null }),
});

type SpecialsGridProps<Item> = Omit<VerticalListProps<Item>, 'renderItem'> & {
  /** Coupons are among them: whatever belongs to no campaign. */
  hasCoupons?: boolean;
};

/** Offers, two in a row. They lead nowhere. */
export const SpecialsGrid = <Item extends Special>({
  hasCoupons = false,
  ...list
}: SpecialsGridProps<Item>) => (
  <VerticalList
    {...list}
    numColumns={2}
    renderItem={({ item }) => (
      <View style={styles.cell}>
        <CouponItem
          data={shownOf(item)}
          paper={hasCoupons && !item.campaignType ? 'coupon' : 'plain'}
        />
      </View>
    )}
    renderSkeleton={() => (
      <View style={styles.cell}>
        <SkeletonItem />
      </View>
    )}
    extensionProps={{ emptyString: translate('noResultsFound') }}
    contentContainerStyle={styles.content}
  />
);

const edge = scaledSize.scale(16);
const gap = scaledSize.scale(12);

const styles = StyleSheet.create({
  content: { paddingHorizontal: edge - gap / 2, paddingTop: edge },
  cell: { alignItems: 'center', paddingBottom: gap },
});
