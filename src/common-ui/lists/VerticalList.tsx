import { useEffect, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ListRenderItemInfo } from '@shopify/flash-list';
import { translate } from '@/core';
import { os } from '@/platform/os';
import { KeepInSight, useSight } from '../frame/sight';
import { useClearEnd } from '../helpers/insets';
import { Loading } from '../loading';
import { NoResultsFound } from '../modal/NoResultsFound';
import { LightTheme } from '../theme';
import { inGroups } from './groups';
import { Failed, rowGap, Skeletons, TryAgain } from './insteadOfRows';
import { List } from './List';
import type { ListProps, ListRef } from './listProps';
import type { ItemsListStatus } from './pages';

/** What `useItemsList` gives. */
type Loaded<Item> = {
  items: Item[];
  firstLoaded: boolean;
  isWaiting: boolean;
  hasNextPageFailed: boolean;
  loadingMore: boolean;
  manualRefreshing: boolean;
  reload: (status?: ItemsListStatus) => void;
  loadMore: () => void;
};

export type VerticalListProps<Item> = Omit<ListProps<Item>, 'ref' | 'style' | 'data'> & {
  /** A list of `useItemsList`: everything but its rows is then seen to. */
  list?: Loaded<Item>;
  data?: ListProps<Item>['data'];
  /** Stands in for a row until the first page is there. */
  renderSkeleton?: (index: number) => ReactElement;
  skeletonCount?: number;
  /** What an item stands under with others. Not for grids. */
  groupOf?: (item: Item) => string;
  renderGroup?: (group: string) => ReactElement;
  extensionProps?: { isShowEmpty?: boolean; emptyString?: string; isLoadingMore?: boolean };
  style?: StyleProp<ViewStyle>;
  /** Of the whole area, of what stands in the place of rows there, and of what stands below them. */
  testIDs?: {
    area?: string;
    skeleton?: string;
    empty?: string;
    loadingMore?: string;
    footer?: string;
  };
};

/**
 * The list of a screen: it is pulled to refresh, grows at its end, and says when there is nothing in it.
 */
export function VerticalList<Item>({
  list,
  data = list?.items,
  renderItem,
  renderSkeleton,
  skeletonCount = 10,
  groupOf,
  renderGroup,
  extensionProps,
  style,
  contentContainerStyle,
  ListEmptyComponent,
  testIDs = {},
  refreshing,
  onScroll,
  ...rest
}: VerticalListProps<Item>) {
  const contentStyle = useClearEnd([styles.content, contentContainerStyle]);
  const [isAtTop, setAtTop] = useState(true);
  const {
    isShowEmpty = !!list?.firstLoaded,
    emptyString = translate('noUserFound'),
    isLoadingMore = !!list?.loadingMore,
  } = extensionProps ?? {};
  const isWaiting = !!list?.isWaiting;
  const Separator = 'ItemSeparatorComponent' in rest ? rest.ItemSeparatorComponent : Gap;
  const rows = groupOf ? inGroups(data ?? [], groupOf) : data;

  // What is found next is read from its top, wherever the list stood.
  const drawn = useRef<ListRef<Item>>(null);
  const sight = useSight(() => drawn.current?.getNativeScrollRef());
  useEffect(() => {
    if (isWaiting) drawn.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isWaiting]);
  const { search } = rest;
  useEffect(() => {
    if (search !== undefined) drawn.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);

  function insteadOfRows() {
    if (isWaiting)
      return renderSkeleton ? (
        <Skeletons
          count={skeletonCount}
          columns={rest.numColumns}
          Separator={Separator}
          render={renderSkeleton}
          testID={testIDs.skeleton}
        />
      ) : (
        <Loading style={styles.middle} />
      );
    if (list && !list.firstLoaded) return <Failed retry={() => list.reload()} />;
    if (ListEmptyComponent) return ListEmptyComponent;
    return isShowEmpty ? <NoResultsFound text={emptyString} testID={testIDs.empty} /> : null;
  }
  function footer() {
    if (isLoadingMore)
      return (
        <View testID={testIDs.loadingMore}>
          <Loading size="small" style={styles.footer} />
        </View>
      );
    if (list?.hasNextPageFailed) return <TryAgain retry={list.loadMore} />;
    return testIDs.footer ? <View testID={testIDs.footer} /> : null;
  }
  function renderRow(info: ListRenderItemInfo<Item>) {
    const group = groupOf?.(info.item);
    const before = rows?.[info.index - 1];
    if (group === undefined || (before && groupOf?.(before) === group))
      return renderItem?.(info) ?? null;
    return (
      <>
        {renderGroup?.(group)}
        {renderItem?.(info)}
      </>
    );
  }

  return (
    <View style={[styles.area, style]} testID={testIDs.area} onLayout={sight.onAreaLayout}>
      <KeepInSight value={sight.keepInSight}>
        <List
          ref={drawn}
          data={rows}
          renderItem={groupOf ? renderRow : renderItem}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={insteadOfRows()}
          ListFooterComponent={footer()}
          // An iPhone moves the rows down to show it, also under who reads on.
          refreshing={
            (isAtTop || os() !== 'ios') && (refreshing ?? (!isWaiting && !!list?.manualRefreshing))
          }
          onRefresh={list && (() => list.reload())}
          onScroll={(event) => {
            setAtTop(event.nativeEvent.contentOffset.y <= 0);
            sight.onAreaScroll(event);
            onScroll?.(event);
          }}
          // What is new comes in above the others: who stands at the top sees it, who reads on isn't moved.
          maintainVisibleContentPosition={{ disabled: isAtTop }}
          onEndReached={() => !list?.hasNextPageFailed && list?.loadMore()}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={contentStyle}
          {...rest}
        />
      </KeepInSight>
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const { colors } = LightTheme;

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingBottom: 12 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  gap: { height: rowGap },
  footer: { paddingVertical: rowGap },
});
