import { useState, type ReactElement } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { NavigationService, scaled, scaledSize, translate } from '@/core';
import {
  IconButton,
  ImageBase,
  LightTheme,
  scaleXStyleRTL,
  SkeletonPlaceholder,
  useInsets,
  useStatusBar,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import { Failed } from '@/common-ui/lists/insteadOfRows';
import type { Post } from '@/domain/merchants/post';
import { Campaigns } from './campaigns/Campaigns';
import { useAdding } from './campaigns/useAdding';
import { Categories } from './categories/Categories';
import { Location } from './Location';
import { openStoreContent } from './openStoreContent';
import { Promotion, PromotionPlaceholder } from './Promotion';
import { barHeight, StoreActions, StuckActions } from './StoreActions';
import { StoreInformation } from './StoreInformation';
import { useStore } from './useStore';
import { useStoreActions } from './useStoreActions';

type Row = {
  key: 'information' | 'actions' | 'location' | 'campaigns' | 'categories' | 'toCome' | 'post';
  post?: Post;
};

const sections: Row[] = [
  { key: 'information' },
  { key: 'actions' },
  { key: 'location' },
  { key: 'campaigns' },
  { key: 'categories' },
];
/** Stays at the top of the page once it has got there. */
const sticky = [1];

/** A merchant's shop window: its cover, whose store it is, the ways to deal with it, and what it shows. */
export default function StoreDetailScreen() {
  const navigation = useNavigation();
  const { top: bar } = useInsets();
  const { store, address, isWaiting, promotions, ...page } = useStore();
  const actions = useStoreActions(store);
  const adding = useAdding(store.idPlims);
  useStatusBar('dark');

  const [isAtTop, setAtTop] = useState(false);
  const [offset] = useState(() => new Animated.Value(0));
  const top = headHeight - bar;
  const over = (inputRange: number[], outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // Pulled down, the page draws its cover along.
  const pulled = [
    { translateY: over([-top, 0], [bar + 30, 0]) },
    { scale: over([-2 * top, 0], [4, 1]) },
  ];

  const draw: Record<Row['key'], (row: Row, isStuck: boolean) => ReactElement | false> = {
    information: () => (
      <View style={{ height: top }}>
        <View style={{ height: coverHeight - bar }} />
        <View style={[styles.ground, styles.rest]}>
          <StoreInformation store={store} isWaiting={isWaiting} />
        </View>
      </View>
    ),
    // The list draws it a second time, over the others, once it is to stay.
    actions(_, isStuck) {
      if (isStuck) return <StuckActions actions={actions} />;
      return isAtTop ? <View style={styles.bar} /> : <StoreActions {...{ actions, offset, top }} />;
    },
    location: () =>
      !isWaiting && !store.plimName ? (
        <Failed retry={page.refresh} />
      ) : (
        <Location {...{ store, address, isWaiting }} />
      ),
    campaigns: () => <Campaigns {...page.campaigns} adding={adding} />,
    categories: () => (
      <Categories
        {...page.categories}
        // The second tap of a double tap opens nothing more.
        onOpen={(group) => navigation.isFocused() && openStoreContent(group, store)}
      />
    ),
    toCome: () => <PromotionPlaceholder />,
    post: ({ post }) => !!post && <Promotion post={post} />,
  };
  const posts = promotions.items.map((post): Row => ({ key: 'post', post }));
  const rows = [...sections, ...(promotions.isWaiting ? [{ key: 'toCome' } as Row] : posts)];

  return (
    <View style={[styles.page, { paddingTop: bar }]}>
      <Animated.View style={[styles.cover, { transform: pulled }]}>
        {isWaiting && !store.firstBannerUrl ? (
          <SkeletonPlaceholder borderRadius={0}>
            <SkeletonPlaceholder.Item width="100%" height={coverHeight} />
          </SkeletonPlaceholder>
        ) : (
          <ImageBase source={{ uri: store.firstBannerUrl ?? undefined }} style={styles.picture} />
        )}
      </Animated.View>
      <VerticalList
        list={{
          ...promotions,
          items: rows,
          manualRefreshing: page.isRefreshing,
          reload: page.refresh,
        }}
        keyExtractor={({ key, post }, index) => `${key} ${post?.idNews ?? index}`}
        getItemType={({ key }) => key}
        renderItem={({ item, target }) => (
          <View style={item.key !== 'information' && styles.ground}>
            {draw[item.key](item, target === 'StickyHeader')}
          </View>
        )}
        extraData={draw}
        stickyHeaderIndices={sticky}
        ItemSeparatorComponent={undefined}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          offset.setValue(contentOffset.y);
          setAtTop(contentOffset.y > top);
        }}
        style={styles.list}
        testID="store_page"
      />
      <Animated.View
        pointerEvents="none"
        style={[styles.strip, { height: bar, opacity: over([top - 50, top - 20], [0, 1]) }]}
      />
      <View style={[styles.header, { top: bar }]} pointerEvents="box-none">
        <IconButton
          accessibilityLabel={translate('back')}
          icon={() => withIconResizeHOC(icons.backIcon, { s: 24 })}
          containerColor={colors.white87}
          onPress={() => NavigationService.goBack()}
          style={[{ transform: [{ scaleX: scaleXStyleRTL() }] }, !isAtTop && shadows[8]]}
          testID="store_back"
        />
      </View>
    </View>
  );
}

const { colors, components, shadows, space } = LightTheme;
const { icons } = components;
const coverHeight = scaledSize.scale(268);
/** From the top of the screen to the bar. */
const headHeight = scaledSize.scale(374);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: coverHeight },
  picture: { width: '100%', height: coverHeight },
  list: { backgroundColor: colors.transparent },
  ground: { backgroundColor: colors.white },
  rest: { flex: 1 },
  bar: { height: barHeight },
  strip: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.white },
  header: {
    position: 'absolute',
    left: scaled(space[4]),
    height: barHeight,
    justifyContent: 'center',
  },
});
