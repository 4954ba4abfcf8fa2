import type { ImageSourcePropType } from 'react-native';
import { getUrlType } from '@/core';
import { CachedImage, type CachedImageProps } from '@/platform/image-cache';
import { usePrefetchImage } from './usePrefetchImage';

export { usePrefetchImage };

type PrefetchImageProps = Pick<
  CachedImageProps,
  'style' | 'resizeMode' | 'accessibilityLabel' | 'testID'
> & {
  uri?: string | null;
  /** Stands in until the picture has come, and for good where it doesn't. */
  defaultImageSource?: ImageSourcePropType;
  delayMs?: number;
};

function RemotePicture({ uri, defaultImageSource, delayMs, ...look }: PrefetchImageProps) {
  const { cached, source, onError } = usePrefetchImage(uri, defaultImageSource, delayMs);
  return <CachedImage {...look} source={source} onError={cached ? onError : undefined} />;
}

/** A picture of the device at once; one from elsewhere when it has been fetched. */
export function PrefetchImage(props: PrefetchImageProps) {
  const { uri, defaultImageSource: _standIn, delayMs: _delay, ...look } = props;
  if (uri && getUrlType(uri) === 'local') return <CachedImage {...look} source={{ uri }} />;
  return <RemotePicture {...props} />;
}
