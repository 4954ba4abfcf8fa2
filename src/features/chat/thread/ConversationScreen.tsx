import { Container, Failed, Loading } from '@/common-ui';
import { Composer } from './Composer';
import { MessageList } from './MessageList';
import { ProfileCard } from './ProfileCard';
import { ThreadHeader } from './ThreadHeader';
import { useThread } from './useThread';

const testID = 'ChatConversationMessagesListScreen.Container';

/** What two have written to each other, and what the member writes next. */
export default function ConversationScreen() {
  const { me, to, bubbles, userId, name, avatar, isLeft, ...thread } = useThread();
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={<ThreadHeader title={name} avatarUrl={avatar} testID={testID} />}
    >
      {thread.isWaiting && <Loading absolute />}
      {thread.hasFailed && <Failed retry={thread.reload} />}
      {!thread.isWaiting && !thread.hasFailed && (
        <>
          {bubbles.length ? (
            <MessageList
              {...{ me, to, bubbles, avatar }}
              isGrowing={thread.isGrowing}
              grow={thread.grow}
            />
          ) : (
            <ProfileCard name={name} avatarUrl={avatar} />
          )}
          {!isLeft && <Composer {...{ to, userId, name, avatar }} />}
        </>
      )}
    </Container>
  );
}
