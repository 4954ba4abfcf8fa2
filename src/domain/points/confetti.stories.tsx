import { Box, Button } from '@/common-ui';
import { Confetti } from './Confetti';
import { confettiOf } from './confetti';

export default {
  title: 'Rewards/Confetti',
  isScreen: true,
  notes: 'They are a page of the tenant’s: without its address none fall.',
};

export const InTheirOwnPlace = () => (
  <Confetti confettiId="story">
    <Box flex center padding="4">
      <Button text="Celebrate" onPress={() => confettiOf('story').show(5000)} />
    </Box>
  </Confetti>
);
