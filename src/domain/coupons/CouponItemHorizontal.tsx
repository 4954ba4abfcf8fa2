import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  concatTestID,
  Image,
  LightTheme,
  Loading,
  Mark,
  SkeletonPlaceholder,
  Text,
  Touchable,
  WalletItemFrame,
  withIconResizeHOC,
} from '@/common-ui';
import { type ShownCoupon, termOf, valueOf } from './couponWords';
import { translate } from './texts';

type CouponItemHorizontalProps<Coupon> = {
  data: Coupon;
  /** What can be done with it: collected, used at its merchant, or chosen for a payment. */
  mode?: 'add_wallet' | 'use' | 'select';
  selected?: boolean;
  /** Of the button. */
  disabled?: boolean;
  isShowLoading?: boolean;
  onPress?: (coupon: Coupon) => void;
  onRightButtonPress?: (coupon: Coupon) => void;
  testID?: string;
};

function Plain<Coupon extends ShownCoupon>({
  data,
  mode = 'add_wallet',
  selected = false,
  disabled = false,
  isShowLoading = false,
  onPress,
  onRightButtonPress,
  testID = '',
}: CouponItemHorizontalProps<Coupon>) {
  const isChoice = mode === 'select';
  const part = (name: string) => concatTestID(testID, name);
  return (
    <WalletItemFrame
      paper={couponItemBackground}
      onPress={onPress && (() => onPress(data))}
      {...(isChoice && { role: 'checkbox', 'aria-checked': selected })}
      testID={testID}
    >
      <Image
        source={{ uri: data.imageUrl || data.imageShow || undefined }}
        ratio="sixteenToTen"
        style={styles.picture}
        testID={part('image')}
      />
      <View style={styles.texts}>
        <Text variants="bodyLargeBold" numberOfLines={2} testID={part('coupon_name')}>
          {data.couponName}
        </Text>
        {isChoice ? (
          <Text variants="bodyBold" numberOfLines={1} testID={part('coupon_value')}>
            {valueOf(data)}
          </Text>
        ) : (
          <Text
            variants="body"
            color={colors.secondaryText}
            numberOfLines={1}
            testID={part('coupon_description')}
          >
            {data.description}
          </Text>
        )}
        <Text
          variants="caption"
          color={colors.secondaryText}
          numberOfLines={1}
          testID={part('coupon_valid_until')}
        >
          {termOf(data, 'validUntil')}
        </Text>
      </View>
      {isChoice ? (
        <View testID={part('right_button')}>
          <Mark isRound isOn={selected} size={scaled(24)} offColor={colors.grayscale40} />
        </View>
      ) : (
        <Touchable
          aria-label={translate(mode === 'use' ? 'coupons.use' : 'coupons.addToWallet')}
          disabled={disabled || isShowLoading}
          onPress={() => onRightButtonPress?.(data)}
          reach={8}
          style={[styles.button, mode === 'use' && styles.wide, disabled && styles.disabled]}
          testID={part('right_button')}
        >
          {mode === 'use' ? (
            <Text variants="bodyLargeBold" color={colors.white}>
              {translate('coupons.use')}
            </Text>
          ) : isShowLoading ? (
            <Loading size="small" color={colors.white} />
          ) : (
            withIconResizeHOC(plusIcon, { s: 24, color: colors.white })
          )}
        </Touchable>
      )}
    </WalletItemFrame>
  );
}

/** A coupon as lists show it. */
export const CouponItemHorizontal = memo(Plain) as typeof Plain;

/** Stands in for one that is being loaded. */
export const SkeletonItemHorizontal = () => (
  <WalletItemFrame paper={couponItemBackground}>
    <SkeletonPlaceholder borderRadius={8}>
      <SkeletonPlaceholder.Item width={scaledSize.scale(116)} height={scaledSize.scale(75)} />
    </SkeletonPlaceholder>
    <SkeletonPlaceholder style={styles.bars}>
      <SkeletonPlaceholder.Item width="100%" height={scaledSize.scale(18)} />
      <SkeletonPlaceholder.Item width={scaledSize.scale(120)} height={scaledSize.scale(18)} />
    </SkeletonPlaceholder>
  </WalletItemFrame>
);

const { colors, components, opacity, radius } = LightTheme;
const { couponItemBackground, plusIcon } = components.icons;
const side = scaledSize.scale(32);

const styles = StyleSheet.create({
  picture: { width: scaledSize.scale(120), borderRadius: scaled(radius.lg) },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    paddingVertical: scaledSize.scale(6),
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: side,
    minHeight: side,
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.primary,
  },
  wide: { minWidth: scaledSize.scale(64) },
  disabled: { opacity: opacity[40] },
  bars: { flex: 1, gap: scaledSize.scale(8) },
});
