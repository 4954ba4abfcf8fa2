import { StyleSheet } from 'react-native';
import { NavigationService, scaled } from '@/core';
import { LightTheme, useItemsList, VerticalList } from '@/common-ui';
import {
  CouponItemHorizontal,
  SkeletonItemHorizontal,
} from '@/domain/coupons/CouponItemHorizontal';
import { getWalletCouponList, type WalletCoupon } from '@/domain/coupons/couponCases';
import { membersOnly } from '../membersOnly';
import { translate } from '../texts';

const use = ({ fkUser, fkPlim, location, merchantName }: WalletCoupon) =>
  NavigationService.navigate('storeDetailScreen', {
    fkUser,
    idPlims: fkPlim,
    latitude: location?.latitude,
    longitude: location?.longitude,
    plimName: merchantName,
  });

/** The coupons that the member has collected. Each is used at its merchant. */
function CouponsTab() {
  const list = useItemsList({
    ask: getWalletCouponList,
    filters: { pageSize: 20 },
    renewOn: ['return'],
  });
  return (
    <VerticalList
      list={list}
      keyExtractor={({ idCoupon }, index) => String(idCoupon ?? index)}
      renderItem={({ item, index }) => (
        <CouponItemHorizontal
          data={item}
          mode="use"
          onRightButtonPress={use}
          testID={`wallet_coupon_${index}`}
        />
      )}
      renderSkeleton={() => <SkeletonItemHorizontal />}
      extensionProps={{ emptyString: translate('coupons.noCouponFound') }}
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  );
}

export default membersOnly(CouponsTab);

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray },
  rows: { paddingTop: scaled(space[4]) },
});
