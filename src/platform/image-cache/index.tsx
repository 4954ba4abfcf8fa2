import { Image, type ImageProps } from 'expo-image';
import type { CachedImageProps } from './types';

export type { CachedImageProps };

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const;

const policyOf = (isPrivate: boolean) => (isPrivate ? 'memory' : 'memory-disk');

/** Draws a picture and keeps what it has fetched on the device. */
export function CachedImage({
  source,
  resizeMode = 'cover',
  isPrivate = false,
  isZoomable = false,
  style,
  ...rest
}: CachedImageProps) {
  return (
    <Image
      {...rest}
      source={source as ImageProps['source']}
      style={style as ImageProps['style']}
      contentFit={fits[resizeMode]}
      cachePolicy={policyOf(isPrivate)}
      allowDownscaling={!isZoomable}
    />
  );
}

/** Fetches a picture into the cache. False when that failed. */
export const prefetchImage = (address: string, isPrivate = false): Promise<boolean> =>
  Image.prefetch(address, policyOf(isPrivate));
