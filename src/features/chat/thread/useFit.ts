import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';
import { scaled, scaledSize } from '@/core';

type Size = { width: number; height: number };

const side = scaledSize.scale(280);
/** Of pictures that have been seen: they have their place at once. */
const known = new Map<string, Size>();

function fit({ width, height }: Size, room: number): Size {
  const ratio = width / height;
  const fitting = Math.min(Math.min(side, height) * ratio, room);
  return { width: fitting, height: fitting / ratio };
}

/** How large a picture stands in a thread: whole, and never larger than it is. */
export function useFit(address = ''): Size {
  const room =
    useWindowDimensions().width - 4 * scaled(8) - scaledSize.scale(32) - scaledSize.scale(60);
  const [measured, setMeasured] = useState<{ address: string; size: Size }>();
  useEffect(() => {
    if (!address || known.has(address)) return;
    Image.getSize(
      address,
      (width, height) => {
        const size = { width, height };
        if (height <= 0) return;
        known.set(address, size);
        setMeasured({ address, size });
      },
      () => undefined,
    );
  }, [address]);
  const size = measured?.address === address ? measured.size : known.get(address);
  return fit(size ?? { width: side, height: side }, room);
}
