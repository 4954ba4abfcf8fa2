import { useState } from 'react';
import { Button, FlatList, View } from 'react-native';
import { registerRootComponent } from 'expo';
import { Provider } from 'react-redux';
import { appStore } from '@/app/store';
import { MessageRow } from '@/features/chat/thread/MessageRow';

const texts = [
  'Two boxes came in this morning.',
  'They are. Shall we keep them for you until six?',
];
const bubbles = Array.from({ length: 2_000 }, (_, index) => ({
  key: String(index),
  author: String(index % 2),
  at: index * 1_020_000,
  text: texts[index % 2],
}));

/** The thread's own messages, all of them at hand, in a list without ours around it. */
registerRootComponent(function Thread() {
  const [isOpen, setOpen] = useState(false);
  if (!isOpen) return <Button testID="open" title="Open" onPress={() => setOpen(true)} />;
  return (
    <Provider store={appStore}>
      <View style={{ width: '100%', height: 798 }}>
        <FlatList
          inverted
          data={bubbles}
          renderItem={({ item }) => (
            <MessageRow bubble={item} isOwn={item.author === '0'} speaker="" to={{}} isLastOfRun />
          )}
          testID="chat_messages"
        />
      </View>
    </Provider>
  );
});
