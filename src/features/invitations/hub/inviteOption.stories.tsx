import { Box, playable } from '@/common-ui';
import { InviteOptionView as PlainInviteOptionView } from './InviteOptionView';

export default { title: 'Connections/InviteOption' };

const InviteOptionView = playable(PlainInviteOptionView, {
  controls: { type: ['consumer', 'business', 'consumerWithHelp', 'businessWithHelp'] },
  actions: ['onPress'],
});

export const States = () => (
  <Box row wrap gap={16}>
    <InviteOptionView type="consumer" />
    <InviteOptionView type="business" />
    <InviteOptionView type="consumerWithHelp" />
    <InviteOptionView type="businessWithHelp" />
  </Box>
);
