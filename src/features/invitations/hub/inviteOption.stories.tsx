import { Box } from '@/common-ui';
import { InviteOptionView } from './InviteOptionView';

export default { title: 'Connections/InviteOption' };

export const States = () => (
  <Box row wrap gap={16}>
    <InviteOptionView type="consumer" />
    <InviteOptionView type="business" />
    <InviteOptionView type="consumerWithHelp" />
    <InviteOptionView type="businessWithHelp" />
  </Box>
);
