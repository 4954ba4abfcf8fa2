import { OpenDrawer, playable, VStack } from '@/common-ui';
import { CouponChoice } from './CouponChoice';
import { CouponItem as PlainCouponItem, SkeletonItem } from '@/domain/coupons/CouponItem';
import {
  CouponItemHorizontal as PlainCouponItemHorizontal,
  SkeletonItemHorizontal,
} from '@/domain/coupons/CouponItemHorizontal';
import { DiscountScreen as PlainDiscountScreen } from './DiscountScreen';
import { GiftCardChoice as PlainGiftCardChoice } from './GiftCardChoice';
import {
  GiftCardsItemSkeletonWithMemo,
  SkeletonGiftCards,
} from '@/domain/gift-cards/GiftCardFrame';
import { GiftCardsItemWithMemo as PlainGiftCardsItemWithMemo } from '@/domain/gift-cards/GiftCardsItem';
import { fromGiftCardModelToGiftCardsItemViewModel } from '@/domain/gift-cards/giftCardWords';
import { PointRedemptionDrawer as PlainPointRedemptionDrawer } from './PointRedemptionDrawer';
import { sampleCoupons, sampleGiftCards } from '@/domain/samples';

export default { title: 'Paying/Discounts' };

const CouponItem = playable(PlainCouponItem, {
  controls: { paper: ['coupon', 'ticket', 'plain'], value: '' },
  actions: ['onPress'],
});
const CouponItemHorizontal = playable(PlainCouponItemHorizontal, {
  controls: {
    mode: ['select', 'use', 'add_wallet'],
    selected: false,
    disabled: false,
    isShowLoading: false,
  },
  actions: ['onRightButtonPress'],
});
const GiftCardsItemWithMemo = playable(PlainGiftCardsItemWithMemo, {
  controls: {
    title: '',
    body: '',
    discountRibbonString: '',
    pointRibbonString: '',
    visibleCheckBox: false,
    checked: false,
  },
  actions: ['onPress'],
});
const PointRedemptionDrawer = playable(PlainPointRedemptionDrawer, {
  controls: { exchangeRate: 0.01, pointBalance: 0, totalAmount: 0, maximumPoints: 0, initValue: 0 },
  actions: ['onSuccess'],
});
const DiscountScreen = playable(PlainDiscountScreen, { controls: { title: '' } });
const GiftCardChoice = playable(PlainGiftCardChoice, {
  controls: { totalAmount: 0 },
  actions: ['onSuccess'],
});

const [first, second, third] = sampleCoupons;
const nothing = () => undefined;

export const Coupons = () => (
  <VStack spacing="4">
    {first && <CouponItemHorizontal data={first} />}
    {second && <CouponItemHorizontal data={second} isShowLoading />}
    {third && <CouponItemHorizontal data={third} mode="use" />}
    {first && <CouponItemHorizontal data={first} mode="select" selected onPress={nothing} />}
    {second && <CouponItemHorizontal data={second} mode="select" onPress={nothing} />}
    <SkeletonItemHorizontal />
  </VStack>
);

export const UprightCoupons = () => (
  <VStack spacing="3">
    {sampleCoupons.map((coupon) => (
      <CouponItem key={coupon.idCoupon} data={{ ...coupon, imageUrl: coupon.imageShow }} />
    ))}
    <SkeletonItem />
  </VStack>
);

export const GiftCards = () => (
  <VStack spacing="4">
    {[{}, { storeDiscount: 15 }, { maxPoint: 15000, storeDiscount: 12.5 }].map((more, index) => (
      <GiftCardsItemWithMemo
        key={index}
        item={more}
        {...fromGiftCardModelToGiftCardsItemViewModel({
          nameGiftCard: sampleGiftCards[index]?.name,
          imageGiftCard: sampleGiftCards[index]?.img,
          minValue: 10,
          maxValue: index ? 500 : 10,
          ...more,
        })}
      />
    ))}
    <GiftCardsItemSkeletonWithMemo />
    <SkeletonGiftCards index={0} />
    <SkeletonGiftCards index={1} />
  </VStack>
);

export const Points = () => (
  <OpenDrawer>
    {(shown) => (
      <PointRedemptionDrawer {...shown} exchangeRate={0.01} pointBalance={1250} totalAmount={12} />
    )}
  </OpenDrawer>
);

export const TooManyPoints = () => (
  <OpenDrawer>
    {(shown) => (
      <PointRedemptionDrawer {...shown} exchangeRate={0.01} pointBalance={1250} initValue={1300} />
    )}
  </OpenDrawer>
);

const loaded = {
  firstLoaded: true,
  isWaiting: false,
  hasNextPageFailed: false,
  loadingMore: false,
  manualRefreshing: false,
  reload: nothing,
  loadMore: nothing,
};
const loading = { ...loaded, firstLoaded: false, isWaiting: true };

const couponDrawer = (list: typeof loaded, items = sampleCoupons) => (
  <OpenDrawer>
    {({ visible, onDismiss }) => (
      <DiscountScreen visible={visible} onDismiss={onDismiss} title="Select Coupon">
        <CouponChoice
          visible
          list={{ ...list, items }}
          buying={{ merchantId: 1, idProducts: '' }}
          selectedCoupon={second}
          onFound={nothing}
        />
      </DiscountScreen>
    )}
  </OpenDrawer>
);
export const CouponDrawer = () => couponDrawer(loaded);
export const CouponDrawerLoading = () => couponDrawer(loading, []);
export const CouponDrawerEmpty = () => couponDrawer(loaded, []);

export const GiftCardDrawer = () => (
  <OpenDrawer>
    {({ visible, onDismiss }) => (
      <DiscountScreen visible={visible} onDismiss={onDismiss} title="Select Gift Card">
        <GiftCardChoice
          visible
          list={{ ...loaded, items: sampleGiftCards }}
          selectedGiftCards={{ 2: sampleGiftCards[1]! }}
          totalAmount={100}
        />
      </DiscountScreen>
    )}
  </OpenDrawer>
);
