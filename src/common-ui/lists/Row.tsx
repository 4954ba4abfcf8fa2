import type { ComponentProps } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { useFlashListContext } from '@shopify/flash-list';

/**
 * What the library lays out for each row. One that has moved up, or gone, still tells its size under its old
 * number, and the library throws where the list has become too short for that.
 */
export function Row({ index, onLayout, ...rest }: ComponentProps<typeof View> & { index: number }) {
  const list = useFlashListContext();
  const tell = (event: LayoutChangeEvent) => {
    if (list?.getRef()?.getLayout(index)) onLayout?.(event);
  };
  return <View {...rest} onLayout={tell} />;
}
