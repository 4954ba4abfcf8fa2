import isDeepEqual from 'fast-deep-equal';
import { useRef } from 'react';
import { scaledSize } from '@/core';
import type { SheetHandle } from '../sheet';
import { LightTheme } from '../theme';
import { ChoiceDrawer, type ChoiceProps, type DrawerItem } from './ChoiceDrawer';
import type { ItemVariant } from './ItemDrawer';

export type SingleProps<Item> = ChoiceProps<Item> & {
  /** Hears of the chosen element of `data`. The drawer then closes by itself. */
  onSelect?: (item: Item) => void;
  itemSelected?: Partial<Item> | null;
  itemVariant?: ItemVariant;
  /** The texts wrap, and their rows grow with them. */
  isMultiLine?: boolean;
  testID?: string;
};

type SingleDrawerProps<Item> = SingleProps<Item> & { isLoading?: boolean };

/** Stand in for choices that are still to come. */
export const skeletons: DrawerItem[] = [{}, {}, {}];

/** To pick one of a few. */
export function SingleDrawer<Item extends DrawerItem>({
  data,
  onSelect,
  itemSelected,
  itemVariant = 'outline',
  isMultiLine,
  isLoading = false,
  testID = 'drawer',
  ...rest
}: SingleDrawerProps<Item>) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <ChoiceDrawer<Item>
      {...rest}
      sheet={sheet}
      data={isLoading ? (skeletons as Item[]) : data}
      isHeightACap
      emptyHeight={scaledSize.deviceHeight / 3}
      lineStart={itemVariant === 'outline' ? undefined : LightTheme.space[4]}
      testIDs={{
        row: `${testID}_header`,
        close: `${testID}_header_icon`,
        title: `${testID}_header_title`,
        content: `${testID}_content`,
      }}
      rowOf={(item, index) => ({
        itemVariant,
        isMultiLine,
        isLoading: isLoading || item.isToCome,
        isSelected: item.isSelected || isDeepEqual(item, itemSelected),
        testID: `${testID}_content_item_${index}`,
        onPress() {
          sheet.current?.close();
          onSelect?.(item);
        },
      })}
    />
  );
}
