import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  Image,
  LightTheme,
  ListScreen,
  SkeletonPlaceholder,
  Text,
  useItemsList,
  VerticalList,
} from '@/common-ui';
import { Category, Distance, Offers, Rating } from '@/domain/merchants/MerchantFacts';
import { askMerchants } from '../homeCases';
import { translate } from '../texts';

export default function FeaturedMerchantsListScreen() {
  const list = useItemsList({ ask: askMerchants, filters: {} });
  return (
    <ListScreen title={translate('home.merchant.title')}>
      <VerticalList
        list={list}
        renderItem={({ item: merchant }) => (
          <View style={styles.row}>
            <Image
              source={{ uri: merchant.kzImg ?? undefined }}
              isFramed={false}
              style={styles.picture}
            />
            <View style={styles.texts}>
              <Text variants="h6">{merchant.plimName}</Text>
              <Category merchant={merchant} />
              <View style={styles.facts}>
                <Rating merchant={merchant} />
                <Distance merchant={merchant} />
              </View>
              <Offers merchant={merchant} />
            </View>
          </View>
        )}
        renderSkeleton={() => (
          <SkeletonPlaceholder style={styles.row}>
            <SkeletonPlaceholder.Item style={styles.picture} />
            <SkeletonPlaceholder.Item style={styles.texts}>
              <SkeletonPlaceholder.Item width="100%" height={18} />
              <SkeletonPlaceholder.Item width="60%" height={18} />
              <SkeletonPlaceholder.Item width="80%" height={18} />
            </SkeletonPlaceholder.Item>
          </SkeletonPlaceholder>
        )}
        extensionProps={{ emptyString: translate('noResultsFound') }}
      />
    </ListScreen>
  );
}

const { radius, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaled(space[4]),
    paddingHorizontal: scaled(space[4]),
    paddingVertical: scaled(space[2]),
  },
  picture: {
    width: scaledSize.scale(128),
    height: scaledSize.verticalScale(80),
    borderRadius: scaled(radius.sm),
  },
  texts: { flex: 1, gap: scaled(space[1]) },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scaled(space[4]) },
});
