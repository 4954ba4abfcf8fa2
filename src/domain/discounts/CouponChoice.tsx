import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  Button,
  LightTheme,
  TextInputBase,
  VerticalList,
  type VerticalListProps,
} from '@/common-ui';
import {
  CouponItemHorizontal,
  SkeletonItemHorizontal,
} from '@/domain/coupons/CouponItemHorizontal';
import type { CouponRecord } from '@/domain/coupons/coupon';
import { DiscountButton } from './DiscountScreen';
import { translate } from './texts';
import { withFirst } from './usable';
import { useCouponChoice } from './useCouponChoice';

type CouponChoiceProps = Omit<Parameters<typeof useCouponChoice>[0], 'usable'> & {
  list: NonNullable<VerticalListProps<CouponRecord>['list']>;
};

/** What the coupon drawer holds: drawn anew each time it opens, it starts with the coupon in use. */
export function CouponChoice({ list, ...options }: CouponChoiceProps) {
  const choice = useCouponChoice({ ...options, usable: list.firstLoaded ? list.items : undefined });
  const { chosen, code, codeError } = choice;
  return (
    <>
      <View style={styles.code}>
        <View style={styles.field}>
          <TextInputBase
            value={code}
            onChangeText={choice.type}
            onSubmitEditing={choice.find}
            placeholder={translate('payment.paymentConfirm.enterCoupon')}
            autoCapitalize="characters"
            returnKeyType="done"
            returnKeyLabel={translate('apply')}
            status={codeError ? 'Error' : 'Normal'}
            messageError={codeError}
            messageIDOf={() => 'enter_coupon_text_message'}
            testID="enter_coupon_text_input"
          />
        </View>
        <Button
          type="secondary"
          text={translate('apply')}
          loading={choice.isFinding}
          disabled={!code || !!codeError || choice.isFinding}
          onPress={choice.find}
          containerStyle={styles.button}
          testID="apply_coupon"
        />
      </View>
      <VerticalList
        list={{ ...list, items: withFirst(list.items, choice.committed) }}
        extraData={chosen}
        keyExtractor={({ idCoupon }) => String(idCoupon)}
        renderItem={({ item, index }) => (
          <CouponItemHorizontal
            data={item}
            mode="select"
            selected={item.idCoupon === chosen?.idCoupon}
            onPress={choice.toggle}
            testID={`{coupon_item_${index}}`}
          />
        )}
        renderSkeleton={() => <SkeletonItemHorizontal />}
        skeletonCount={5}
        extensionProps={{ emptyString: translate('coupons.noCouponFound') }}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
      <DiscountButton
        text={translate('payment.paymentConfirm.btnApply')}
        loading={choice.isChecking}
        disabled={!choice.canApply}
        onPress={choice.apply}
        testID="coupon_confirm_redeem"
      />
    </>
  );
}

const { colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  code: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: scaled(space[2]),
    padding: scaled(sizes.horizontalPadding),
    backgroundColor: colors.background,
  },
  field: { flex: 1 },
  button: { minWidth: scaledSize.scale(100) },
  list: { backgroundColor: colors.gray },
  rows: { paddingTop: scaled(space[3]) },
});
