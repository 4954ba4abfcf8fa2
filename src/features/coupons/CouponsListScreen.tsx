import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, ListScreen, VerticalList } from '@/common-ui';
import {
  CouponItemHorizontal,
  SkeletonItemHorizontal,
} from '@/domain/coupons/CouponItemHorizontal';
import { translate } from './texts';
import { useCoupons } from './useCoupons';

/** The coupons that a merchant's tile leads to. Members put them into their wallets. */
export default function CouponsListScreen() {
  const { list, adding, add } = useCoupons();
  return (
    <ListScreen title={translate('coupons.title')}>
      <VerticalList
        list={list}
        extraData={adding}
        keyExtractor={({ idCoupons }, index) => String(idCoupons ?? index)}
        renderItem={({ item, index }) => (
          <CouponItemHorizontal
            data={item}
            isShowLoading={adding.includes(item.idCoupons)}
            onRightButtonPress={add}
            testID={`coupon_${index}`}
          />
        )}
        renderSkeleton={() => <SkeletonItemHorizontal />}
        skeletonCount={6}
        extensionProps={{ emptyString: translate('coupons.noCouponFound') }}
        style={list.firstLoaded && !list.items.length ? styles.none : styles.list}
        contentContainerStyle={styles.rows}
      />
    </ListScreen>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray },
  none: { backgroundColor: colors.white },
  rows: { paddingTop: scaled(space[4]) },
});
