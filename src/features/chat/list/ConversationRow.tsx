import { memo, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { authSelectors, NavigationService, scaled, scaledSize } from '@/core';
import {
  BadgeNumber,
  concatTestID,
  Image,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  Touchable,
} from '@/common-ui';
import { useTimeAgo } from '@/domain/notifications/formatTimeNotification';
import { type ChatRoot, chatSelectors, type Conversation, partnersIn } from '../chatSlice';
import { introduce, loadPreview } from '../conversations';
import { titleOf } from '../names';
import { getOutbox, isFor } from '../outboxSlice';
import { useFace } from '../useFace';
import { translate } from '../texts';
import { previewOf, saidIn } from './preview';

/** Whom the member talks to, what was said last, and how much is still to be read. */
export const ConversationRow = memo(function ConversationRow({
  conversation,
  testID,
}: {
  conversation: Conversation;
  testID: string;
}) {
  const { id, lastIndex, changedAt, unread } = conversation;
  const thread = useSelector((root: ChatRoot) => chatSelectors.getThread(root, id));
  const secretKey = useSelector(chatSelectors.getSecretKey);
  const me = String(useSelector(authSelectors.getAccountInformation)?.idUsers ?? '');
  const others = partnersIn(conversation, me);
  const toSend = useSelector(getOutbox).findLast((message) =>
    isFor(message, { conversationId: id, userId: others[0]?.id }),
  );
  const avatar = useFace(others[0]?.id);
  // Nothing has been said in one that is new.
  const saidAt = toSend?.writtenAt ?? (lastIndex === undefined ? 0 : changedAt);
  const ago = useTimeAgo(saidAt);
  const isCurrent = lastIndex === undefined || thread?.messages[0]?.index === lastIndex;
  useEffect(() => void introduce(conversation), [conversation]);
  useEffect(() => {
    if (!isCurrent) void loadPreview(id);
  }, [id, isCurrent]);

  const open = () =>
    NavigationService.navigate('chatConversationMessagesListScreen', { conversationId: id });
  return (
    <Touchable role="button" onPress={open} style={styles.row} testID={testID}>
      <Image
        variant="avatar"
        rounded
        source={{ uri: avatar }}
        style={styles.avatar}
        testID={concatTestID(testID, 'image')}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text
            variants="bodyLargeBold"
            numberOfLines={1}
            style={styles.name}
            testID={concatTestID(testID, 'title')}
          >
            {/* Nobody is called by a number while the name is still to come. */}
            {conversation.others && titleOf(others)}
          </Text>
          <Text
            variants="caption"
            color={colors.grayscale60}
            style={styles.time}
            testID={concatTestID(testID, 'timeline')}
          >
            {saidAt ? ago : translate('dateTimeAgo.justNow')}
          </Text>
        </View>
        <View style={styles.line}>
          <Text
            variants="body"
            color={unread ? colors.black : colors.grayscale60}
            numberOfLines={1}
            style={styles.preview}
            testID={concatTestID(testID, 'subTitle')}
          >
            {previewOf(toSend ? [saidIn(toSend)] : (thread?.messages ?? []), {
              me,
              partners: others,
              secretKey,
            })}
          </Text>
          <BadgeNumber number={unread} style={styles.badge} />
        </View>
      </View>
    </Touchable>
  );
});

export const RowToCome = () => (
  <SkeletonPlaceholder style={styles.row}>
    <SkeletonPlaceholder.Item width={avatarSide} height={avatarSide} borderRadius={avatarSide} />
    <SkeletonPlaceholder.Item height={scaled(18)} borderRadius={scaled(4)} style={styles.texts} />
  </SkeletonPlaceholder>
);

const { colors, sizes, space } = LightTheme;
export const avatarSide = scaledSize.scale(64);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    paddingVertical: scaled(space[2]),
    paddingHorizontal: scaled(sizes.horizontalPadding),
  },
  avatar: { width: avatarSide, height: avatarSide },
  texts: { flex: 1, gap: scaled(space[1]) },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(space[2]),
    minHeight: scaled(24),
  },
  name: { flexShrink: 1 },
  // A long name gives way to it.
  time: { flexShrink: 0 },
  preview: { flex: 1 },
  badge: { backgroundColor: colors.primary },
});
