import { StyleSheet, View } from 'react-native';
import { os } from '@/platform/os';
import { Text } from '.';
import { Spoken } from './Spoken';

/** What has just happened, for those who don't see it. It is said when it changes. */
export const SpokenNews = ({ text }: { text: string }) => (
  <View role="status" aria-live="polite" style={styles.unseen}>
    <Text>{text}</Text>
    {/* Android follows the area itself. */}
    {os() === 'ios' && <Spoken text={text} />}
  </View>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
