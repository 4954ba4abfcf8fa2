import { View } from 'react-native';
import { playable } from '@/common-ui';
import type { Bubble } from '../bubbles';
import { MessageRow as PlainMessageRow } from './MessageRow';

export default { title: 'Chat/MessageRow', isScreen: true };

const MessageRow = playable(PlainMessageRow, {
  controls: { isOwn: true, speaker: '', isNamed: false, isLastOfRun: true },
});

/** A second of nothing. */
const sound = 'data:audio/wav;base64,UklGRiQAAABXQVZFZm10IBAAAAABAAEAQB8AAEAfAAABAAgAZGF0YQAAAAA=';
const at = new Date(2026, 0, 5, 9, 41).getTime();
const drawn = (bubble: Partial<Bubble>, isOwn = true, day?: number) => (
  <MessageRow
    bubble={{ key: '1', author: '1', at, ...bubble }}
    isOwn={isOwn}
    speaker={isOwn ? 'You' : 'Ben Knowles'}
    to={{}}
    day={day}
    isLastOfRun
  />
);

export const EachState = () => (
  <View>
    {drawn({ text: 'Are you coming to the regatta on Saturday?' }, false, at)}
    {drawn({ text: 'Yes! I bring the towels, you bring the snacks.' })}
    {drawn({ text: 'And the sun cream.', sending: {} })}
    {drawn({ text: 'Do you hear me?', sending: { hasFailed: true } })}
    {drawn({ picture: '' })}
    {drawn({ audio: sound }, false)}
  </View>
);
