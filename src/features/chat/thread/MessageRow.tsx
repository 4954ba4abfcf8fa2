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
import type { Bubble } from '../bubbles';
import type { Address } from '../outboxSlice';
import { tryAgain } from '../sending';
import { translate } from '../texts';
import { Picture } from './Picture';
import { Video } from './Video';

type RowProps = {
  bubble: Bubble;
  isOwn: boolean;
  to: Address;
  avatar?: string;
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

function Content(props: RowProps) {
  const { bubble, isOwn } = props;
  if (bubble.text === undefined)
    return (
      <View style={isOwn && styles.ownMedia}>
        {bubble.video || bubble.held?.kind === 'video' ? (
          <Video bubble={bubble} to={props.to} />
        ) : (
          <Picture bubble={bubble} to={props.to} />
        )}
        <Time {...props} color={colors.grayscale60} />
      </View>
    );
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

/** A message on its writer's side. One that wasn't sent can be touched to try again. */
export const MessageRow = memo(function MessageRow(props: RowProps) {
  const { bubble, isOwn, to, avatar, day, isLastOfRun } = props;
  return (
    <View>
      {day !== undefined && <Day day={day} />}
      <View style={[styles.row, isOwn && styles.ownRow, isLastOfRun && styles.last]}>
        {!isOwn &&
          (isLastOfRun ? (
            <Image variant="avatar" rounded source={{ uri: avatar }} style={styles.avatar} />
          ) : (
            <View style={styles.avatar} />
          ))}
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
  ownRow: { justifyContent: 'flex-end', paddingRight: 0, paddingLeft: scaled(60) },
  last: { marginBottom: gap },
  avatar: { width: side, height: side },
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
