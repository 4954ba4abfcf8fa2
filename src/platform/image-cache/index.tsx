import { Image, type ImageProps } from 'expo-image';
import type { CachedImageProps } from './types';

export type { CachedImageProps };

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const;

/**
 * Drawn twice as large and shown in its place, a picture keeps what only shows closer. In its full size, one of a
 * good camera would end an Android phone's program.
 */
const zoomable: ImageProps['style'] = {
  position: 'absolute',
  top: '-50%',
  left: '-50%',
  width: '200%',
  height: '200%',
  transform: [{ scale: 0.5 }],
};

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
      style={[style as ImageProps['style'], isZoomable && zoomable]}
      contentFit={fits[resizeMode]}
      cachePolicy={policyOf(isPrivate)}
    />
  );
}

/** Fetches a picture into the cache. False when that failed. */
export const prefetchImage = (address: string, isPrivate = false): Promise<boolean> =>
  Image.prefetch(address, policyOf(isPrivate));
