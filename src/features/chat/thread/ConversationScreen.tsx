import { StyleSheet, View } from 'react-native';
import { Container, Failed, LightTheme, Loading } from '@/common-ui';
import { Composer } from './Composer';
import { MessageList } from './MessageList';
import { ProfileCard } from './ProfileCard';
import { ThreadHeader } from './ThreadHeader';
import { useThread } from './useThread';

const testID = 'ChatConversationMessagesListScreen.Container';

/** What two have written to each other, and what the member writes next. */
export default function ConversationScreen() {
  const { me, to, bubbles, userId, name, avatar, isOneWay, ...thread } = useThread();
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={<ThreadHeader title={name} avatarUrl={avatar} testID={testID} />}
    >
      <View style={styles.thread}>
        {thread.isWaiting && <Loading absolute />}
        {thread.hasFailed && <Failed retry={thread.reload} />}
        {!!bubbles.length && (
          <MessageList
            {...{ me, to, bubbles }}
            nameOf={thread.nameOf}
            isToBeNamed={thread.isToBeNamed}
            isGrowing={thread.isGrowing}
            grow={thread.grow}
          />
        )}
        {thread.isEmpty && <ProfileCard name={name} avatarUrl={avatar} />}
      </View>
      {!isOneWay && <Composer {...{ to, userId, name, avatar }} />}
    </Container>
  );
}

const styles = StyleSheet.create({
  thread: { flex: 1, backgroundColor: LightTheme.colors.white },
});
