import isDeepEqual from 'fast-deep-equal';
import { useRef, type ReactNode } from 'react';
import type { SheetHandle } from '../sheet';
import { LightTheme } from '../theme';
import { ChoiceDrawer, type DrawerItem } from './ChoiceDrawer';
import type { ItemDrawerProps } from './ItemDrawer';
import { skeletons, type SingleProps } from './SingleDrawer';

type SingleDrawerWithSearchProps<Item> = SingleProps<Item> &
  Pick<ItemDrawerProps, 'roundedImage' | 'isCountryCode' | 'useColorPrimary'> & {
    /** Whether there is something to search: the sheet then keeps all the room while the list shrinks. */
    useSearch?: boolean;
    /** The caller's own: it keeps the keyword, and passes the `data` that is left. */
    searchBar?: ReactNode;
    /** The field that tells elements apart; else they are compared whole. */
    uniqueIdField?: keyof Item & string;
    /** Where the lines between "outline-only-bottom" rows start: behind the picture, or the icon. */
    isPaddingImage?: boolean;
    isPaddingIcon?: boolean;
    isLoading?: boolean;
  };

/** To pick one of many. */
export function SingleDrawerWithSearch<Item extends DrawerItem>({
  onSelect,
  itemSelected,
  itemVariant = 'outline',
  roundedImage = false,
  isCountryCode,
  useColorPrimary,
  isMultiLine,
  useSearch = true,
  searchBar,
  uniqueIdField,
  isPaddingImage = false,
  isPaddingIcon = false,
  isLoading = false,
  data,
  testID = 'drawer',
  ...rest
}: SingleDrawerWithSearchProps<Item>) {
  const sheet = useRef<SheetHandle>(null);

  function isChosen(item: Item) {
    if (item.isSelected || !itemSelected) return !!item.isSelected;
    if (!uniqueIdField) return isDeepEqual(item, itemSelected);
    const id = item[uniqueIdField];
    return id !== undefined && isDeepEqual(id, itemSelected[uniqueIdField]);
  }
  function lineStart() {
    if (itemVariant === 'outline') return undefined;
    return isPaddingImage || isPaddingIcon ? 56 : LightTheme.space[4];
  }

  return (
    <ChoiceDrawer<Item>
      {...rest}
      sheet={sheet}
      data={isLoading ? (skeletons as Item[]) : data}
      searchBar={useSearch && searchBar}
      fixedFullHeight={useSearch || rest.fixedFullHeight}
      lineStart={lineStart()}
      hasEmptyPicture={itemVariant !== 'outline'}
      testIDs={{ close: `${testID}_close_button` }}
      rowOf={(item, index) => ({
        itemVariant,
        isLoading,
        roundedImage,
        isCountryCode,
        useColorPrimary,
        isMultiLine,
        isSelected: isChosen(item),
        testID: `${testID}_item_${index}`,
        onPress() {
          sheet.current?.close();
          onSelect?.(item);
        },
      })}
    />
  );
}
