import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  Button,
  Footer,
  LightTheme,
  OldPrice,
  SchemaSkeleton,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import { SkeletonItem } from '@/domain/coupons/CouponItem';
import { contentsOf, pricesIn, type SubPack } from '../pack';
import { PackPage } from '../PackPage';
import { translate } from '../texts';
import { AssetItem } from './AssetItem';
import { usePackDetail } from './usePackDetail';

const testID = 'linqo_zub_detail';

function About({ pack, isPriced }: { pack: SubPack; isPriced: boolean }) {
  const { price, worth } = pricesIn(pack.currency, pack.totalPrice, pack.totalValue);
  return (
    <>
      <View style={styles.part}>
        <Text variants="bodyLargeBold" role="heading" testID={`${testID}_name`}>
          {pack.name}
        </Text>
        {isPriced && (
          <View style={styles.prices}>
            <Text variants="h4" color={colors.primary} testID={`${testID}_total_price`}>
              {price}
            </Text>
            {!!worth && (
              <OldPrice
                variants="bodyLarge"
                color={colors.secondaryText}
                testID={`${testID}_total_value`}
              >
                {worth}
              </OldPrice>
            )}
          </View>
        )}
      </View>
      <View style={styles.bar} />
      <View style={styles.part}>
        <Text variants="bodyLargeBold">{translate('linqoZub.packageIncludes')}</Text>
        <Text variants="bodyLarge" testID={`${testID}_get_packages`}>
          {contentsOf(pack)}
        </Text>
      </View>
    </>
  );
}

const AboutSkeleton = () => (
  <>
    <View style={styles.part}>
      <SchemaSkeleton items={[line, { ...shortLine, marginTop: gap }]} />
    </View>
    <View style={styles.bar} />
    <View style={styles.part}>
      <SchemaSkeleton items={[shortLine, { ...line, marginTop: gap }]} />
    </View>
  </>
);

/** What a pack holds and costs. One that costs nothing is taken right here. */
export default function PackDetailScreen() {
  const { pack, price, gift, get, isWaiting, firstLoaded, ...detail } = usePackDetail();
  const isTaken = price === 0 && gift === 'taken';
  const getWords = isTaken ? 'addedToWallet' : 'getForFree';
  return (
    <PackPage
      list={{
        items: [...(pack?.assets ?? [])],
        isWaiting,
        firstLoaded,
        manualRefreshing: detail.manualRefreshing,
        reload: detail.getItem,
        hasNextPageFailed: false,
        loadingMore: false,
        loadMore: () => undefined,
      }}
      picture={pack?.imageUrl}
      head={
        pack ? <About pack={pack} isPriced={price !== undefined} /> : isWaiting && <AboutSkeleton />
      }
      renderTile={(asset, index) => (
        <AssetItem asset={asset} currency={pack?.currency} testID={`${testID}_item_${index}`} />
      )}
      renderSkeleton={() => <SkeletonItem />}
      testID={testID}
    >
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          text={translate(`linqoZub.${price === 0 ? getWords : 'buyNow'}`)}
          iconLeading={isTaken && withIconResizeHOC(components.icons.checkFilled, { s: 24 })}
          loading={gift === 'onItsWay'}
          disabled={price === undefined || gift === 'onItsWay' || isTaken}
          onPress={() => void get()}
          testID={`${testID}_get`}
        />
      </Footer>
    </PackPage>
  );
}

const { colors, components, sizes, space } = LightTheme;
const line = { height: scaledSize.verticalScale(18) };
const shortLine = { ...line, width: 120 };
const gap = scaled(space[3]);

const styles = StyleSheet.create({
  part: { gap: scaled(space[1]), padding: scaled(sizes.horizontalPadding) },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: scaled(space[2]) },
  bar: { height: scaled(space[2]), backgroundColor: colors.gray },
});
