import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Width to height of a picture; until it is known, and where it can't be, what is expected. */
export function useProportions(address: string | undefined, expected = 1) {
  const [known, setKnown] = useState<{ address: string; ratio: number }>();
  useEffect(() => {
    if (!address) return;
    Image.getSize(
      address,
      (width, height) => setKnown({ address, ratio: width / height || 1 }),
      () => undefined,
    );
  }, [address]);
  return known && known.address === address ? known.ratio : expected;
}
