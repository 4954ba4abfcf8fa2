import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Image, LightTheme, Text } from '@/common-ui';
import { moneyOf } from '@/domain/paying/OrderItemSelect';
import { Panel } from '@/domain/paying/Panel';
import type { Transfer } from '../transfer';

/** Who gets the money, and how much. */
export function ReceiverPanel({ transfer: { receiver, amount } }: { transfer: Transfer }) {
  const isAddress = 'address' in receiver;
  const picture = isAddress
    ? LightTheme.images['sd-external-avatar']
    : { uri: receiver.recipient.imageUrl ?? undefined };
  return (
    <Panel style={styles.row}>
      <Image variant="avatar" rounded source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text variants="bodyLargeBold" testID="transfer_confirmation_receiver">
          {isAddress ? receiver.address : receiver.recipient.name}
        </Text>
        <Text variants="bodyLarge" testID="transfer_confirmation_amount">
          {moneyOf(amount)}
        </Text>
      </View>
    </Panel>
  );
}

const side = scaled(LightTheme.sizes[16]);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: side, height: side },
  texts: { flex: 1 },
});
