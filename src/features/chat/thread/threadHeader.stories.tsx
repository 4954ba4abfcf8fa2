import { playable, VStack } from '@/common-ui';
import { ThreadHeader as PlainThreadHeader } from './ThreadHeader';

export default { title: 'Chat/ThreadHeader', isScreen: true };

const ThreadHeader = playable(PlainThreadHeader, {
  controls: {
    title: '',
    avatarUrl: '',
    numberOfLinesTitle: 2,
    showBackButton: true,
    showHomeButton: false,
    isDark: false,
  },
});

export const Forms = () => (
  <VStack spacing="4">
    <ThreadHeader title="Ben Knowles" />
    <ThreadHeader
      title="The committee for the great harbour regatta and its fireworks"
      showHomeButton
    />
    <ThreadHeader showBackButton={false} title="Ben Knowles" />
    <ThreadHeader />
  </VStack>
);
