import { FlashList } from '@shopify/flash-list';
import { os } from '@/platform/os';
import { prepared, useLives, useReach, type ListProps } from './listProps';

/**
 * An iPhone that is told a second time to keep the rows in their place measures from what has gone, and leads far
 * away. So it always keeps them, and goes back up by itself where the list stood at its top.
 */
const alwaysInPlace = { autoscrollToTopThreshold: 0 };

/** Every long list: only the rows near its window are drawn. Its parent gives it its size. */
export function List<Item>(given: ListProps<Item>) {
  const props = useLives(given);
  const isSwitched = os() === 'ios' && props.maintainVisibleContentPosition?.disabled !== undefined;
  return (
    <FlashList
      {...useReach(250)}
      {...prepared<Item>({
        ...props,
        ...(isSwitched && { maintainVisibleContentPosition: alwaysInPlace }),
      })}
    />
  );
}
