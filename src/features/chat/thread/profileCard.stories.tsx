import { playable, Text } from '@/common-ui';
import { ProfileCard as PlainProfileCard } from './ProfileCard';

export default { title: 'Chat/ProfileCard' };

const ProfileCard = playable(PlainProfileCard, {
  controls: { name: '', avatarUrl: '' },
  actions: ['onPressAvatar'],
});

export const Plain = () => <ProfileCard name="Ben Knowles" />;

export const WithMoreToSay = () => (
  <ProfileCard
    name="Ben Knowles"
    renderBelowAvatar={() => <Text variants="caption">See profile</Text>}
    renderBelowName={() => <Text variants="caption">Nassau</Text>}
  />
);
