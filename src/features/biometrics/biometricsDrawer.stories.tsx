import { useState } from 'react';
import { Box, LightTheme, playable, Text } from '@/common-ui';
import OfferSheet from './OfferSheet';
import type { BiometricsOffer } from './request';

export default { title: 'Drawers/BiometricsDrawer' };

const Offer = playable(OfferSheet, { actions: ['onSuccess'] });

export function BiometricsDrawer() {
  const [offer, setOffer] = useState<BiometricsOffer>();
  return (
    <Box center>
      <Text
        variants="bodyLargeBold"
        fontSize={18}
        color={LightTheme.colors.primary}
        onPress={() => setOffer({ callback: () => undefined })}
      >
        Open Drawer
      </Text>
      {offer && <Offer offer={offer} />}
    </Box>
  );
}
