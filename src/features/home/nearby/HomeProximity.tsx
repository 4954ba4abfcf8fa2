import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ArrayUtils, authSelectors, isConnectedSelector, scaled, scaledSize } from '@/core';
import {
  EGetItemsListStatus,
  Image,
  LightTheme,
  List,
  Loading,
  SkeletonPlaceholder,
  Text,
  ToCome,
  Touchable,
  useItemsList,
} from '@/common-ui';
import { nameOf, type Person } from '@/domain/connections/person';
import { ProfileDrawer } from '@/domain/connections/ProfileDrawer';
import { getListProximity } from '../homeCases';
import { shown } from '../homeSlice';
import type { SectionProps } from '../section';

const Placeholder = () => (
  <SkeletonPlaceholder style={[styles.bar, styles.placeholder]}>
    {ArrayUtils.fillIndex(6).map((index) => (
      <SkeletonPlaceholder.Item key={index} style={styles.tile}>
        <SkeletonPlaceholder.Item width={side} height={side} borderRadius={side / 2} />
        <SkeletonPlaceholder.Item width={side} height={12} />
      </SkeletonPlaceholder.Item>
    ))}
  </SkeletonPlaceholder>
);

/** People and businesses near the member. A touch on one opens their profile. */
export function HomeProximity({ isRefreshing }: SectionProps) {
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const isConnected = useSelector(isConnectedSelector);
  const known = useSelector(shown('proximityBar'));
  const [chosen, setChosen] = useState<Person>();
  const list = useItemsList({
    threadId: 'homeTab/proximity',
    ask: getListProximity,
    filters: isLoggedIn && isConnected ? { pageSize: 20 } : undefined,
    tell: () => undefined,
  });
  const reload = useEffectEvent(() => {
    if (isLoggedIn && isRefreshing) list.reload(EGetItemsListStatus.BackgroundRefreshing);
  });
  useEffect(() => reload(), [isRefreshing]);

  const people = list.firstLoaded ? list.items : (known ?? []);
  if (!isLoggedIn) return null;
  if (!people.length) {
    if (list.firstLoaded || !isConnected) return null;
    return (
      <ToCome retry={list.isWaiting ? undefined : list.reload}>
        <Placeholder />
      </ToCome>
    );
  }
  return (
    <View style={styles.bar}>
      <List
        horizontal
        data={people}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <Touchable onPress={() => setChosen(item)} style={styles.tile}>
            <Image
              variant="avatar"
              rounded
              source={{ uri: item.imageMedium ?? undefined }}
              style={styles.avatar}
            />
            <Text variants="body" fontSize={12} textAlignCenter numberOfLines={2}>
              {nameOf(item)}
            </Text>
          </Touchable>
        )}
        onEndReached={() => !list.hasNextPageFailed && list.loadMore()}
        ListFooterComponent={list.loadingMore ? <Loading size="small" /> : null}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      <ProfileDrawer person={chosen} onDismiss={() => setChosen(undefined)} />
    </View>
  );
}

const { lineHeights, space } = LightTheme;
const side = scaledSize.scale(64);
const gap = scaled(space[1]);
/** A picture above two lines of a name. */
const least = side + gap + 2 * lineHeights.body2;

const styles = StyleSheet.create({
  bar: {
    height: Math.max(scaledSize.verticalScale(108), least),
    marginVertical: scaled(space[2]),
  },
  content: { paddingHorizontal: scaled(space[3]) },
  placeholder: { flexDirection: 'row', overflow: 'hidden', paddingHorizontal: scaled(space[3]) },
  tile: {
    width: scaledSize.scale(66) + scaled(space[2]),
    alignItems: 'center',
    gap,
  },
  avatar: { width: side, height: side },
});
