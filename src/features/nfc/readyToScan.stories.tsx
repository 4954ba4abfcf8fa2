import { Box, Button, OpenDrawer, playable } from '@/common-ui';
import { sampleCards } from '@/domain/samples';
import { payWithNfc } from './offers';
import PlainReadyToScan from './ReadyToScan';

export default {
  title: 'Payment/ReadyToScan',
  isScreen: true,
  notes:
    'Pay works with device.simulate({ nfc: "on", soundReceiver: true }), once a member is signed in; device.playToken("HARBOURCOFFEE0001 12.50 a") is the terminal.',
};

const ReadyToScan = playable(PlainReadyToScan, {
  controls: { stage: ['waiting', 'working', 'closing'] },
  actions: ['onClosed'],
});

const inDrawer = (stage: 'waiting' | 'working') => (
  <Box flex center>
    <OpenDrawer>
      {({ visible, onDismiss }) => (
        <ReadyToScan stage={visible ? stage : 'closing'} onCancel={onDismiss} />
      )}
    </OpenDrawer>
  </Box>
);
export const Waiting = () => inDrawer('waiting');
export const Paying = () => inDrawer('working');

const card = { ...sampleCards[0], tokenValue: 'card-1001-0' };

export const Pay = () => (
  <Box flex justifyCenter padding="4">
    <Button text="Pay With NFC" onPress={() => void payWithNfc(card)} />
  </Box>
);
