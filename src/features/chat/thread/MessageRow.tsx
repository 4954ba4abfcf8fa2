import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate, scaled, scaledSize } from '@/core';
import {
  AppVectorIcons,
  Image,
  LightTheme,
  spokenAs,
  Text,
  Touchable,
  useClock,
} from '@/common-ui';
import { type Bubble, mediaKindOf } from '../bubbles';
import type { Address } from '../outboxSlice';
import { tryAgain } from '../sending';
import { translate } from '../texts';
import { useFace } from '../useFace';
import { Picture } from './Picture';
import { Video } from './Video';
import { Voice } from './Voice';

type RowProps = {
  bubble: Bubble;
  isOwn: boolean;
  /** What its author is called. */
  speaker: string;
  /** Shows that above it. */
  isNamed?: boolean;
  to: Address;
  /** By which the list puts it into its place for a screen reader. */
  id?: string;
  /** Its day, where it is the first of one. */
  day?: number;
  isLastOfRun: boolean;
};

function dayText(day: number): string {
  const date = new Date(day);
  const now = new Date();
  if (date.toDateString() === now.toDateString()) return translate('chat.messagesList.today');
  return formatDate(date, date.getFullYear() === now.getFullYear() ? 'ddd, DD MMM' : 'DD MMM YYYY');
}

const Day = ({ day }: { day: number }) => (
  <Text variants="caption" color={colors.grayscale60} textAlignCenter style={styles.day}>
    {useClock(() => dayText(day))}
  </Text>
);

const marks = { sending: 'clock-outline', sent: 'check' } as const;

/** When it was written, and whether it has been sent. */
function Time({ bubble: { at, sending }, isOwn, color }: RowProps & { color: string }) {
  const state = sending ? 'sending' : 'sent';
  return (
    <View style={styles.time}>
      <Text variants="caption" color={color}>
        {formatDate(new Date(at), 'HH:mm')}
      </Text>
      {isOwn && !sending?.hasFailed && (
        <View {...spokenAs(translate(`chat.messagesList.${state}`))} testID={`message_${state}`}>
          <AppVectorIcons
            type="MaterialCommunityIcons"
            name={marks[state]}
            size={scaled(14)}
            color={color}
          />
        </View>
      )}
    </View>
  );
}

const views = { image: Picture, video: Video, audio: Voice };

function Content(props: RowProps) {
  const { bubble, isOwn, to } = props;
  if (bubble.text === undefined) {
    const Media = views[mediaKindOf(bubble)];
    return (
      <View style={isOwn && styles.ownMedia}>
        <Media bubble={bubble} to={to} />
        <Time {...props} color={colors.grayscale60} />
      </View>
    );
  }
  return (
    <View style={[styles.bubble, isOwn && styles.ownBubble]}>
      <Text
        variants="body"
        color={isOwn ? colors.white : colors.grayscale80}
        selectable
        testID="message_text"
      >
        {bubble.text}
      </Text>
      <Time {...props} color={isOwn ? colors.white : colors.grayscale60} />
    </View>
  );
}

/** Says who speaks, and shows others under the last of what they have said. */
function Speaker({ bubble: { author }, isOwn, speaker, isLastOfRun }: RowProps) {
  const face = useFace(isOwn ? undefined : author);
  return (
    <View {...spokenAs(speaker)} style={isOwn ? styles.unseen : styles.avatar}>
      {!isOwn && isLastOfRun && (
        <Image variant="avatar" rounded source={{ uri: face }} style={styles.avatar} />
      )}
    </View>
  );
}

/** A message on its writer's side. One that wasn't sent can be touched to try again. */
export const MessageRow = memo(function MessageRow(props: RowProps) {
  const { id, bubble, isOwn, speaker, isNamed, to, day, isLastOfRun } = props;
  return (
    <View id={id}>
      {day !== undefined && <Day day={day} />}
      {isNamed && !!speaker && (
        // The message itself says it to a screen reader.
        <View aria-hidden style={styles.name}>
          <Text
            variants="caption"
            color={colors.grayscale60}
            numberOfLines={1}
            testID="message_author"
          >
            {speaker}
          </Text>
        </View>
      )}
      <View style={[styles.row, isOwn && styles.ownRow, isLastOfRun && styles.last]}>
        <Speaker {...props} />
        <Content {...props} />
      </View>
      {bubble.sending?.hasFailed && (
        <Touchable
          onPress={() => tryAgain(to)}
          reach={14}
          style={styles.retry}
          testID="message_not_sent"
        >
          <Text variants="caption" color={colors.palette.danger}>
            {translate('chat.messagesList.notSent')}
          </Text>
        </Touchable>
      )}
    </View>
  );
});

const { colors, radius, space } = LightTheme;
const side = scaledSize.scale(32);
const gap = scaled(space[2]);

const styles = StyleSheet.create({
  day: { paddingVertical: gap },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap,
    marginBottom: scaled(space[1]),
    marginHorizontal: gap,
    // The other side stays free.
    paddingRight: scaled(60),
  },
  name: { marginLeft: 2 * gap + side, marginRight: scaled(60), marginBottom: scaled(space[1]) },
  ownRow: { justifyContent: 'flex-end', paddingRight: 0, paddingLeft: scaled(60) },
  last: { marginBottom: gap },
  avatar: { width: side, height: side },
  unseen: { position: 'absolute', width: 1, height: 1 },
  bubble: {
    flexShrink: 1,
    paddingVertical: scaled(space[1]),
    paddingHorizontal: gap,
    borderRadius: scaled(radius['2xl']),
    borderBottomLeftRadius: scaled(radius.sm),
    backgroundColor: colors.grayscale8,
  },
  ownBubble: {
    borderBottomLeftRadius: scaled(radius['2xl']),
    borderBottomRightRadius: scaled(radius.sm),
    backgroundColor: colors.primary100,
  },
  ownMedia: { alignItems: 'flex-end' },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: scaled(4) },
  retry: { alignSelf: 'flex-end', paddingHorizontal: gap, paddingBottom: gap },
});
