import {
  useEffect,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
  type RefObject,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { useInsets } from '../helpers/insets';
import { makeTestAttributes } from '../helpers/testAttributes';
import type { ImageCoreProps } from '../image/ImageCore';
import { List, type ListRef } from '../lists';
import { Failed } from '../lists/insteadOfRows';
import { NoResultsFound } from '../modal/NoResultsFound';
import { useSheetScroll, type SheetHandle, type SheetHeaderProps } from '../sheet';
import type { TextVariant } from '../text';
import { LightTheme } from '../theme';
import { DrawerSheet, type DrawerProps } from './DrawerSheet';
import { ItemDrawer, type ItemDrawerProps } from './ItemDrawer';

/** A choice. What else it holds is its caller's own, and comes back with it. */
export type DrawerItem = {
  title?: string;
  subTitle?: string;
  image?: ImageCoreProps;
  icon?: ItemDrawerProps['icon'];
  isSelected?: boolean;
  /** Stands in for one that hasn't come yet. */
  isToCome?: boolean;
};

/** What all drawers to choose in take. */
export type ChoiceProps<Item> = DrawerProps & {
  data?: Item[];
  /** Asks for `data` that couldn't be had. With it, its absence means that nobody knows what there is. */
  onRetry?: () => void;
  modalHeight?: number;
  /** Uses all the room there is. */
  fixedFullHeight?: boolean;
  titleVariants?: TextVariant;
  subtitleVariants?: TextVariant;
};

type ChoiceDrawerProps<Item> = ChoiceProps<Item> & {
  sheet: RefObject<SheetHandle | null>;
  testIDs?: SheetHeaderProps['testIDs'] & { content?: string };
  searchBar?: ReactNode;
  footer?: ReactNode;
  /** How a choice is drawn, beside what it says of itself. */
  rowOf: (item: Item, index: number) => ItemDrawerProps;
  /** Where the line between two rows starts; without one, there is a gap. */
  lineStart?: number;
  /** Whether a list without a choice shows a picture. */
  hasEmptyPicture?: boolean;
  emptyHeight?: number;
  /** Whether a short list makes a sheet lower than `modalHeight`. */
  isHeightACap?: boolean;
};

/** As many rows are drawn whole. Of a longer list, which fills the screen, only those that show. */
const few = 20;
/** Of a list that fills the screen, at least these show at its top. */
const inSight = 8;

/** The one list to choose from, in its sheet. */
export function ChoiceDrawer<Item extends DrawerItem>({
  data: known,
  onRetry,
  modalHeight,
  fixedFullHeight = false,
  titleVariants,
  subtitleVariants,
  searchBar,
  rowOf,
  lineStart,
  hasEmptyPicture = false,
  emptyHeight,
  isHeightACap = false,
  testIDs,
  ...rest
}: ChoiceDrawerProps<Item>) {
  const data = known ?? [];
  const isLong = data.length > few;
  const fills = fixedFullHeight || isLong;

  function height() {
    if (searchBar) return 'full';
    if (!data.length && emptyHeight) return emptyHeight;
    if (fills) return modalHeight || 'full';
    return (!isHeightACap && modalHeight) || undefined;
  }

  const row = (item: Item, index: number) => (
    <ItemDrawer
      title={item.title}
      subTitle={item.subTitle}
      image={item.image}
      icon={item.icon}
      titleVariant={titleVariants}
      subtitleVariant={subtitleVariants}
      {...rowOf(item, index)}
    />
  );
  const between =
    lineStart === undefined ? (
      <View style={styles.gap} />
    ) : (
      <View style={[styles.line, { marginLeft: scaled(lineStart - space[4]) }]} />
    );

  return (
    <DrawerSheet
      {...rest}
      underTitle={searchBar}
      testIDs={testIDs}
      height={height()}
      scrolls={!isLong}
      style={isHeightACap && !!modalHeight && { maxHeight: modalHeight }}
    >
      {isLong ? (
        <LongList
          data={data}
          row={row}
          between={between}
          isChosen={(item, index) => !!rowOf(item, index).isSelected}
          testID={testIDs?.content}
        />
      ) : (
        <View style={styles.content} {...(testIDs?.content && makeTestAttributes(testIDs.content))}>
          {!known && onRetry && <Failed retry={onRetry} />}
          {data.length === 0 && (known || !onRetry) && (
            <NoResultsFound hasPicture={hasEmptyPicture} />
          )}
          {data.map((item, index) => (
            <View key={index}>
              {index > 0 && between}
              {row(item, index)}
            </View>
          ))}
        </View>
      )}
    </DrawerSheet>
  );
}

type LongListProps<Item> = {
  data: Item[];
  row: (item: Item, index: number) => ReactElement;
  between: ReactElement;
  isChosen: (item: Item, index: number) => boolean;
  testID?: string;
};

function LongList<Item extends DrawerItem>({
  data,
  row,
  between,
  isChosen,
  testID,
}: LongListProps<Item>) {
  const { bottom } = useInsets();
  const [start] = useState(() => data.findIndex(isChosen));

  // What a search has found is read from its top, wherever the list stood. A tick changes neither.
  const list = useRef<ListRef<Item>>(null);
  const found = `${data.length} ${data[0]?.title}`;
  const last = useRef(found);
  useEffect(() => {
    if (last.current !== found) list.current?.scrollToOffset({ offset: 0, animated: false });
    last.current = found;
  }, [found]);

  return (
    <List
      ref={list}
      data={data}
      renderItem={({ item, index }) => row(item, index)}
      // Opened again, it has in sight what is chosen.
      initialScrollIndex={start > inSight ? start - 2 : undefined}
      ItemSeparatorComponent={() => between}
      ListFooterComponent={<View style={{ height: bottom }} />}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      onScroll={useSheetScroll()}
      testID={testID}
    />
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(space[4]), paddingBottom: scaled(space[4]) },
  gap: { height: scaledSize.verticalScale(space[2]) },
  line: { height: 1, backgroundColor: colors.grayscale12 },
});
