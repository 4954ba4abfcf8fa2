import { moneyOf } from '@/core';
import { LightTheme, PicturePanel, Text } from '@/common-ui';
import type { Transfer } from '../transfer';

/** Who gets the money, and how much. */
export function ReceiverPanel({ transfer: { receiver, amount } }: { transfer: Transfer }) {
  const isAddress = 'address' in receiver;
  const picture = isAddress
    ? LightTheme.images['sd-external-avatar']
    : { uri: receiver.recipient.imageUrl ?? undefined };
  return (
    <PicturePanel variant="avatar" source={picture}>
      <Text variants="bodyLargeBold" testID="transfer_confirmation_receiver">
        {isAddress ? receiver.address : receiver.recipient.name}
      </Text>
      <Text variants="bodyLarge" testID="transfer_confirmation_amount">
        {moneyOf(amount)}
      </Text>
    </PicturePanel>
  );
}
