import { type ReactElement, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { scaled, scaledSize } from '@/core';
import {
  FloatingHeader,
  ImageBase,
  LightTheme,
  NoResultsFound,
  Text,
  useStatusBar,
  VerticalList,
  type VerticalListProps,
} from '@/common-ui';
import { translate } from './texts';

type PackPageProps<Item> = {
  list: NonNullable<VerticalListProps<Item>['list']>;
  /** Above it, and the title on it. */
  picture?: string | null;
  title?: string | null;
  /** Between the picture and the list. */
  head?: ReactNode;
  renderTile: (item: Item, index: number) => ReactElement;
  renderSkeleton: () => ReactElement;
  testID: string;
  /** Below the list. */
  children?: ReactNode;
};

const columnOf = (index: number) => (index % 2 ? styles.right : styles.left);

/** A large picture, and below it two to a row: packs, or what is in them. */
export function PackPage<Item>(props: PackPageProps<Item>) {
  const { list, picture, title, head, renderTile, renderSkeleton, testID, children } = props;
  const [offset] = useState(() => new Animated.Value(0));
  useStatusBar('dark');
  return (
    <View style={styles.page}>
      <FloatingHeader offset={offset} wholeAt={100} goneAt={20} testID={`${testID}_back`} />
      <VerticalList
        list={list}
        numColumns={2}
        ListHeaderComponent={
          <>
            <View>
              <ImageBase
                source={{ uri: picture ?? undefined }}
                ratio="fourToThree"
                useSkeletonLoading
                showSkeletonLoading={list.isWaiting}
                testID={`${testID}_header_image`}
              />
              {!!title && !list.isWaiting && (
                // Merchants have light pictures too.
                <LinearGradient colors={[colors.transparent, colors.black60]} style={styles.shade}>
                  <Text
                    variants="h5"
                    role="heading"
                    color={colors.white}
                    numberOfLines={2}
                    testID={`${testID}_header_title`}
                  >
                    {title}
                  </Text>
                </LinearGradient>
              )}
            </View>
            {head}
          </>
        }
        renderItem={({ item, index }) => (
          <View style={columnOf(index)}>{renderTile(item, index)}</View>
        )}
        renderSkeleton={(index) => <View style={columnOf(index)}>{renderSkeleton()}</View>}
        skeletonCount={6}
        ItemSeparatorComponent={undefined}
        ListEmptyComponent={
          <NoResultsFound
            text={translate('linqoZub.noZubFound')}
            testID={`${testID}_not_found_image`}
            textID={`${testID}_not_found_text`}
          />
        }
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        testIDs={{ skeleton: `${testID}_skeleton` }}
        testID={testID}
      />
      {children}
    </View>
  );
}

const { colors, space } = LightTheme;
const edge = scaled(space[4]);

/** Of a tile. */
export const tileWidth = (scaledSize.deviceWidth - 2 * edge - scaledSize.scale(12)) / 2;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: scaled(space[8]),
    paddingHorizontal: edge,
    paddingBottom: scaled(space[3]),
  },
  left: { marginTop: edge, marginLeft: edge },
  right: { marginTop: edge, marginRight: edge, alignSelf: 'flex-end' },
});
