import { useEffect } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { logger, useStateThread } from '@/core';
import { prefetchImage } from '@/platform/image-cache';

/**
 * Fetches a picture into the cache, after a pause where one is wanted. Whoever shows the same address
 * shares the state: true once it is there, false when it could not be drawn.
 */
export function usePrefetchImage(
  address: string | null | undefined,
  defaultSource?: ImageSourcePropType,
  delayMs = 0,
) {
  const { state: cached, setState } = useStateThread<boolean>({ threadId: address ?? '' });
  const isWanted = !!address && cached === undefined;

  useEffect(() => {
    if (!isWanted) return undefined;
    const fetchPicture = async () => {
      const isFetched = await prefetchImage(address).catch(() => false);
      logger.info('Picture fetched:', isFetched);
      if (isFetched) setState(true);
    };
    const timer = setTimeout(() => void fetchPicture(), delayMs);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [address, delayMs, isWanted]);

  const source = address && cached ? { uri: address } : defaultSource;
  return { cached, source, onError: () => setState(false) };
}
