import { Box, playable } from '@/common-ui';
import { InviteActionKeys, inviteOptions } from '../invitation';
import { InviteOptionView as PlainInviteOptionView } from './InviteOptionView';

export default { title: 'Connections/InviteOption' };

const kinds = Object.values(InviteActionKeys);
const InviteOptionView = playable(PlainInviteOptionView, {
  controls: {
    type: kinds,
    title: kinds.map((kind) => inviteOptions[kind].title),
    description: kinds.map((kind) => inviteOptions[kind].description),
    testID: '',
  },
  actions: ['onPress'],
});

export const States = () => (
  <Box row wrap gap={16}>
    {kinds.map((type) => {
      const { title, description } = inviteOptions[type];
      return <InviteOptionView key={type} {...{ type, title, description }} />;
    })}
  </Box>
);
