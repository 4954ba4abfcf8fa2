import { useState } from 'react';
import { FlashList } from '@shopify/flash-list';
import { os } from '@/platform/os';
import { prepared, useReach, type ListProps } from './listProps';

/**
 * An iPhone that is told a second time to keep the rows in their place measures from what has gone, and leads far
 * away. So it always keeps them, and goes back up by itself where the list stood at its top.
 */
const alwaysInPlace = { autoscrollToTopThreshold: 0 };

/** Rises whenever the rows have gone, or come back: where one of them stood before says nothing then. */
function useLife(isEmpty: boolean) {
  const [life, setLife] = useState({ isEmpty, count: 0 });
  if (life.isEmpty !== isEmpty) setLife({ isEmpty, count: life.count + 1 });
  return life.count;
}

/** Every long list: only the rows near its window are drawn. Its parent gives it its size. */
export function List<Item>(props: ListProps<Item>) {
  const { data, keyExtractor: keyOf, maintainVisibleContentPosition: inPlace } = props;
  const life = useLife(!data?.length);
  const isSwitched = os() === 'ios' && inPlace?.disabled !== undefined;
  return (
    <FlashList
      {...useReach(250)}
      {...prepared<Item>({
        ...props,
        ...(keyOf && { keyExtractor: (item, index) => `${life} ${keyOf(item, index)}` }),
        ...(isSwitched && { maintainVisibleContentPosition: alwaysInPlace }),
      })}
    />
  );
}
