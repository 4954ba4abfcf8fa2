import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  analyticsMixPanelKeyEvent,
  convertToNumberSafely,
  modalName,
  NavigationService,
  scaled,
  scaledSize,
  trackEvent,
} from '@/core';
import {
  Chevron,
  ChipCustom,
  Drawer,
  ImageBase,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  Touchable,
} from '@/common-ui';
import { cashbackWords, Rating } from '@/domain/merchants/MerchantFacts';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { translate } from './texts';

const { Item } = SkeletonPlaceholder;

/** Whose store it is and what a purchase there brings, in front of the cover's lower edge. */
export function StoreInformation({ store, isWaiting }: { store: StoreInfo; isWaiting: boolean }) {
  if (!isWaiting || store.plimName) return <Known store={store} />;
  return (
    <SkeletonPlaceholder style={styles.row} angle="leftTopToBottomRight">
      <Item style={styles.logo} borderRadius={side / 2} />
      <Item style={styles.texts}>
        <Item width="100%" height={scaled(24)} />
        <Item width="70%" height={scaled(18)} />
      </Item>
    </SkeletonPlaceholder>
  );
}

function Known({ store }: { store: StoreInfo }) {
  const [isRewardOpen, setRewardOpen] = useState(false);
  const { plimName, kzImg, cashbackMax, storeDiscount, cashbackConfigs, locale } = store;
  const discount = convertToNumberSafely(storeDiscount);

  function showCashbackReward() {
    trackEvent(analyticsMixPanelKeyEvent.openModal, { name: modalName.cashBackRewards });
    setRewardOpen(true);
  }
  return (
    <View style={styles.row}>
      <ImageBase source={{ uri: kzImg ?? undefined }} rounded style={styles.logo} />
      <View style={styles.texts}>
        {!!plimName && (
          <View role="heading" aria-level={1}>
            <Touchable
              onPress={() =>
                NavigationService.navigateWithoutAuthentication('moreInformationScreen', store)
              }
              reach={8}
              style={styles.name}
              testID="store_name"
            >
              <Text variants="h5" numberOfLines={1} style={styles.shrinks}>
                {plimName}
              </Text>
              <Chevron size={20} color={colors.black87} />
            </Touchable>
          </View>
        )}
        <View style={styles.badges}>
          <Rating merchant={store} />
          {convertToNumberSafely(cashbackMax) > 0 && (
            <ChipCustom
              chipColor={colors.palette.promotion2}
              onPress={showCashbackReward}
              testID="store_cashback"
            >
              {cashbackWords(cashbackMax)}
            </ChipCustom>
          )}
          {discount > 0 && (
            <ChipCustom chipColor={colors.palette.promotion1}>
              {translate('percent', { percent: discount })}
            </ChipCustom>
          )}
        </View>
      </View>
      <Drawer.CashbackReward
        title={translate('storeDetail.cashback.title')}
        data={cashbackConfigs?.map(({ amount, cashbackAmount }) => ({
          amount: convertToNumberSafely(amount),
          cashbackAmount: convertToNumberSafely(cashbackAmount),
        }))}
        currency={locale?.currency ?? undefined}
        visible={isRewardOpen}
        onDismiss={() => setRewardOpen(false)}
      />
    </View>
  );
}

const { colors, space } = LightTheme;
const side = scaledSize.scale(106);
/** How far the logo stands into the cover. */
export const overlap = scaled(18);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: scaledSize.scale(106),
    paddingHorizontal: scaled(11),
    marginTop: -overlap,
  },
  logo: { width: side, height: side, borderWidth: scaledSize.scale(5), borderColor: colors.white },
  texts: {
    flex: 1,
    justifyContent: 'space-between',
    marginLeft: scaled(11),
    marginTop: scaled(30),
    marginBottom: scaledSize.scale(5),
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[1]) },
  shrinks: { flexShrink: 1 },
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    minHeight: scaledSize.scale(18),
    columnGap: scaled(space[1.5]),
    rowGap: scaled(space[1]),
  },
});
