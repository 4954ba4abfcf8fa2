import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  Chevron,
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
  const list = useItemsList({ ask: askMerchants, filters: {}, renewOn: ['return'] });
  return (
    <ListScreen title={translate('home.merchant.title')}>
      <VerticalList
        list={list}
        ItemSeparatorComponent={Line}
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
                {Number(merchant.starRank) > 0 && (
                  <View style={styles.fact}>
                    <Rating merchant={merchant} />
                  </View>
                )}
                <View style={styles.fact}>
                  <Distance merchant={merchant} />
                </View>
              </View>
              <Offers merchant={merchant} startsWithDiscount />
            </View>
            <Chevron />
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

const Line = () => <View style={styles.line} />;

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaledSize.verticalScale(110),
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
  // Of the lines before the facts, those that begin a row lie outside and are cut off.
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: scaled(space[2]),
    marginLeft: -scaled(space[2]),
    overflow: 'hidden',
  },
  fact: {
    marginLeft: -1,
    paddingLeft: scaled(space[2]),
    borderLeftWidth: 1,
    borderLeftColor: colors.black12,
  },
  line: {
    alignSelf: 'flex-end',
    width: scaledSize.scale(256),
    height: 1,
    marginRight: scaled(space[4]),
    backgroundColor: colors.black12,
  },
});
