import { Image, type ImageProps } from 'expo-image';
import type { CachedImageProps } from './types';

export type { CachedImageProps };

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const;

/** Draws a picture and keeps what it has fetched on the device. */
export function CachedImage({ source, resizeMode = 'cover', style, ...rest }: CachedImageProps) {
  return (
    <Image
      {...rest}
      source={source as ImageProps['source']}
      style={style as ImageProps['style']}
      contentFit={fits[resizeMode]}
      cachePolicy="memory-disk"
    />
  );
}

/** Fetches a picture into the cache. False when that failed. */
export const prefetchImage = (address: string): Promise<boolean> =>
  Image.prefetch(address, 'memory-disk');
