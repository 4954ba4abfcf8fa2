import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ArrayUtils, scaled } from '@/core';
import { busy, LightTheme, Text, ToCome, Touchable } from '@/common-ui';
import type { SectionProps } from '../section';
import { translate } from '../texts';

type ShelfProps<Item> = Pick<SectionProps, 'isLoading' | 'retry'> & {
  title: string;
  /** Opens the whole list. */
  onSeeMore: () => void;
  /** Nothing before the first answer. */
  items: readonly Item[] | undefined;
  /** One above the other; each is as long as the others. */
  rows?: 1 | 2;
  tileWidth: number;
  /** Its tiles can't be pressed: the keyboard reaches the shelf itself, and pushes it along. */
  isOnlyRead?: boolean;
  renderItem: (item: Item, index: number) => ReactElement;
  renderSkeleton: (index: number) => ReactElement;
  testID: string;
};

/** Tiles side by side, which are pushed along; without any there is no shelf. */
export function Shelf<Item>({
  title,
  onSeeMore,
  items,
  rows = 1,
  tileWidth,
  isOnlyRead = false,
  isLoading,
  retry,
  renderItem,
  renderSkeleton,
  testID,
}: ShelfProps<Item>) {
  const failed = items ? undefined : retry;
  if (!items?.length && (items || !(isLoading || failed))) return null;
  const tiles =
    items?.map((item, index) => <View key={index}>{renderItem(item, index)}</View>) ??
    ArrayUtils.fillIndex(4 * rows).map((index) => <View key={index}>{renderSkeleton(index)}</View>);
  const inRow = Math.ceil(tiles.length / rows);
  return (
    <View style={styles.shelf}>
      <View style={styles.head} testID={testID}>
        <Text variants="h5" role="heading" style={styles.title} testID={`${testID}_title`}>
          {title}
        </Text>
        <Touchable reach={12} onPress={onSeeMore} testID={`${testID}_pressable`}>
          <Text variants="bodyBold" color={colors.primary} testID={`${testID}_see_more`}>
            {translate('home.btnSeeMore')}
          </Text>
        </Touchable>
      </View>
      <ToCome retry={failed}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          decelerationRate="fast"
          snapToInterval={tileWidth + tileGap}
          contentContainerStyle={styles.content}
          {...busy(!items && !failed)}
          {...(isOnlyRead && !failed && { role: 'group', 'aria-label': title, tabIndex: 0 })}
        >
          {ArrayUtils.fillIndex(rows).map((row) => (
            <View key={row} style={styles.row}>
              {tiles.slice(row * inRow, (row + 1) * inRow)}
            </View>
          ))}
        </ScrollView>
      </ToCome>
    </View>
  );
}

const { colors, space } = LightTheme;
const gap = scaled(space[3]);
/** Between two tiles. */
export const tileGap = scaled(space[2]);
export const edge = scaled(space[4]);

const styles = StyleSheet.create({
  shelf: { gap, paddingVertical: scaled(space[3]) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap,
    paddingHorizontal: edge,
  },
  title: { flexShrink: 1 },
  content: { flexDirection: 'column', paddingHorizontal: edge, gap: scaled(space[4]) },
  row: { flexDirection: 'row', gap: tileGap },
});
