import { StyleSheet, View } from 'react-native';
import { capitalizeEachWord, scaled, scaledSize } from '@/core';
import {
  Chevron,
  Image,
  LightTheme,
  ListScreen,
  SkeletonPlaceholder,
  Text,
  Touchable,
  useItemsList,
  VerticalList,
} from '@/common-ui';
import { askGiftCards } from '../homeCases';
import { openGiftCardsOf } from '../shelves/FeaturedGiftCards';
import { translate } from '../texts';

export default function FeaturedGiftCardsListScreen() {
  const list = useItemsList({ ask: askGiftCards, filters: {} });
  return (
    <ListScreen title={translate('home.featuredGiftCards.title')}>
      <VerticalList
        list={list}
        ItemSeparatorComponent={Line}
        renderItem={({ item: merchant }) => (
          <Touchable onPress={() => openGiftCardsOf(merchant)} style={styles.row}>
            <Image source={{ uri: merchant.mediumLogo ?? undefined }} style={styles.logo} />
            <View style={styles.texts}>
              <Text variants="bodyLargeBold" numberOfLines={1}>
                {merchant.merchantName}
              </Text>
              {!!merchant.category && (
                <Text variants="body" color={colors.secondaryText} numberOfLines={2}>
                  {capitalizeEachWord(merchant.category)}
                </Text>
              )}
            </View>
            <Chevron />
          </Touchable>
        )}
        renderSkeleton={() => (
          <SkeletonPlaceholder style={styles.row}>
            <SkeletonPlaceholder.Item style={styles.logo} />
            <SkeletonPlaceholder.Item style={styles.texts}>
              <SkeletonPlaceholder.Item width="60%" height={20} />
              <SkeletonPlaceholder.Item width="40%" height={16} />
            </SkeletonPlaceholder.Item>
          </SkeletonPlaceholder>
        )}
        extensionProps={{ emptyString: translate('noResultsFound') }}
      />
    </ListScreen>
  );
}

/** From where the names begin. */
const Line = () => <View style={styles.line} />;

const { colors, radius, space } = LightTheme;
const side = scaledSize.scale(78);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaledSize.verticalScale(104),
    gap: scaled(space[4]),
    paddingHorizontal: scaled(space[4]),
  },
  logo: { width: side, height: side, borderRadius: scaled(radius.lg) },
  texts: { flex: 1, gap: scaled(space[1]) },
  line: {
    height: 1,
    marginLeft: side + 2 * scaled(space[4]),
    marginRight: scaled(space[4]),
    backgroundColor: colors.black12,
  },
});
