import { useState, type ReactElement } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { scaledSize } from '@/core';
import { Failed, LightTheme, ToCome, useInsets, useStatusBar, VerticalList } from '@/common-ui';
import { Grouping } from '@/domain/connections/Grouping';
import type { Post } from '@/domain/merchants/post';
import { Campaigns } from './campaigns/Campaigns';
import { useAdding } from './campaigns/useAdding';
import { Categories } from './categories/Categories';
import { Location } from './Location';
import { openStoreContent } from './openStoreContent';
import { Promotion, PromotionPlaceholder } from './Promotion';
import { barHeight, StoreActions, StuckActions } from './StoreActions';
import { coverHeight, StoreFrame } from './StoreFrame';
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
  const { store, address, isWaiting, promotions, ...page } = useStore();
  const { actions, grouping } = useStoreActions(store);
  const adding = useAdding(store.idPlims);
  useStatusBar('dark');

  const { top: bar } = useInsets();
  const top = headHeight - bar;
  const [offset] = useState(() => new Animated.Value(0));
  const [isAtTop, setAtTop] = useState(false);

  const draw: Record<Row['key'], (row: Row, isStuck: boolean) => ReactElement | false> = {
    information: () => (
      <View style={{ height: top, paddingTop: coverHeight - bar }}>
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
    toCome: () => (
      <ToCome retry={promotions.retry}>
        <PromotionPlaceholder />
      </ToCome>
    ),
    post: ({ post }) => !!post && <Promotion post={post} />,
  };
  const posts: Row[] =
    promotions.isWaiting || promotions.retry
      ? [{ key: 'toCome' }]
      : promotions.items.map((post) => ({ key: 'post', post }));

  return (
    <StoreFrame cover={store.firstBannerUrl} {...{ isWaiting, isAtTop, offset, top }}>
      <VerticalList
        list={{
          ...promotions,
          items: [...sections, ...posts],
          manualRefreshing: page.isRefreshing,
          reload: page.refresh,
        }}
        keyExtractor={(_, index) => String(index)}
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
      <Grouping {...grouping} />
    </StoreFrame>
  );
}

const { colors } = LightTheme;
/** From the top of the screen to the bar. */
const headHeight = scaledSize.scale(374);

const styles = StyleSheet.create({
  list: { backgroundColor: colors.transparent },
  ground: { backgroundColor: colors.white },
  rest: { flex: 1 },
  bar: { height: barHeight },
});
