import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, type ListRenderItemInfo } from 'react-native';
import { scaled, startOfDay } from '@/core';
import { LightTheme, Loading } from '@/common-ui';
import type { Bubble } from '../bubbles';
import type { Address } from '../outboxSlice';
import { MessageRow } from './MessageRow';

type MessageListProps = {
  me: string;
  to: Address;
  /** The newest first. */
  bubbles: Bubble[];
  avatar?: string;
  isGrowing: boolean;
  grow: () => void;
};

const dayOf = ({ at }: Bubble) => startOfDay(new Date(at)).getTime();
const keyOf = ({ key }: Bubble) => key;
/** New ones push away nothing that the member is reading, and show where the newest is in sight. */
const staysInPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

/**
 * The messages of a thread. The list stands on its head: it begins with the newest at the bottom, and older
 * ones that come later move nothing.
 */
export function MessageList({ me, to, bubbles, avatar, isGrowing, grow }: MessageListProps) {
  function renderItem({ item, index }: ListRenderItemInfo<Bubble>) {
    const [newer, older] = [bubbles[index - 1], bubbles[index + 1]];
    const day = dayOf(item);
    return (
      <MessageRow
        bubble={item}
        isOwn={item.author === me}
        to={to}
        avatar={avatar}
        day={older && dayOf(older) === day ? undefined : day}
        isLastOfRun={newer?.author !== item.author || dayOf(newer) !== day}
      />
    );
  }
  // Who writes wants to see it, wherever they were reading.
  const list = useRef<FlatList<Bubble>>(null);
  const [newest] = bubbles;
  const written = newest?.sending && newest.key;
  useEffect(() => {
    if (written) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [written]);
  return (
    <FlatList
      ref={list}
      inverted
      data={bubbles}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onEndReached={grow}
      onEndReachedThreshold={1}
      ListFooterComponent={isGrowing ? <Loading size="small" style={styles.growing} /> : null}
      maintainVisibleContentPosition={staysInPlace}
      initialNumToRender={14}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      testID="chat_messages"
    />
  );
}

const { colors, space } = LightTheme;
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  content: { paddingVertical: scaled(space[2]) },
  growing: { paddingVertical: scaled(space[2]) },
});
