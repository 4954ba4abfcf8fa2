import type { ReactNode, Ref } from 'react';
import { iconAt, type IconPath } from '@/icons';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import type { SheetHandle } from '../sheet';
import { ActionSheet, type ActionSheetProps } from './ActionSheet';
import type { SheetAction } from './ActionSheetItem';

type IconDescriptor = {
  /** Draws it itself, whatever else is said. */
  renderIcon?: () => ReactNode;
  iconType?: string;
  iconName?: IconPath;
  iconColor?: string;
  iconSize?: number;
};

type BottomSheetItem = {
  key?: string;
  text?: string;
  disabled?: boolean;
  leadingIcon?: IconDescriptor;
  trailingIcon?: IconDescriptor;
  onItemPress?: (item: BottomSheetItem) => void;
};

function iconOf(descriptor: IconDescriptor | undefined) {
  if (!descriptor) return undefined;
  const { renderIcon, iconName, iconColor, iconSize } = descriptor;
  if (renderIcon) return <>{renderIcon()}</>;
  return withIconResizeHOC(iconName && iconAt(iconName), { s: iconSize, color: iconColor });
}

const keyOf = ({ key }: BottomSheetItem, index: number) => key ?? String(index);

const getShortenActionSheetItem = (items: BottomSheetItem[] = []): SheetAction[] =>
  items.map((item, index) => ({
    key: keyOf(item, index),
    title: item.text ?? '',
    leadingIcon: iconOf(item.leadingIcon),
    trailingIcon: iconOf(item.trailingIcon),
    onPress: () => item.onItemPress?.(item),
  }));

/** For screens that draw an `ActionSheet` of their own from plain items. */
export const useGetShortenActionSheetItem = () => ({ getShortenActionSheetItem });

type BottomSheetModalProps = Pick<ActionSheetProps, 'onOpened' | 'onClosed' | 'testID'> & {
  actionSheetRef?: Ref<SheetHandle>;
  items?: BottomSheetItem[];
};

/** An action sheet from plain items. A popup that follows a choice is shown from `onClosed`. */
export const BottomSheetModal = ({
  actionSheetRef,
  items = [],
  ...rest
}: BottomSheetModalProps) => (
  <ActionSheet
    {...rest}
    ref={actionSheetRef}
    actions={getShortenActionSheetItem(items)}
    unActiveItems={items.flatMap((item, index) => (item.disabled ? [keyOf(item, index)] : []))}
  />
);
