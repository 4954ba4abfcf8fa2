import { Image } from 'react-native';
import type { CachedImageProps } from './types';

export type { CachedImageProps };

/** Draws a picture. The browser itself keeps what it has fetched. */
export function CachedImage({
  priority: _priority,
  isPrivate: _isPrivate,
  isZoomable: _isZoomable,
  source,
  ...props
}: CachedImageProps) {
  return <Image {...props} source={source ?? { uri: '' }} />;
}

/** Fetches a picture into the cache. False when that failed. */
export const prefetchImage = (address: string, _isPrivate = false): Promise<boolean> =>
  Promise.resolve(Image.prefetch(address)).then(
    () => true,
    () => false,
  );
