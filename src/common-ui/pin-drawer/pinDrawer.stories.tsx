import { useState } from 'react';
import {
  CardGQL,
  defineCase,
  defineMoneyCase,
  invoke,
  type Outcome,
  PaymentGQL,
  WalletGQL,
} from '@/api';
import { Box } from '../box';
import { Button } from '../button';
import { Text } from '../text';
import { PinDrawer as Drawer, withPin } from '.';

export default {
  title: 'Payment/PinDrawer',
  isScreen: true,
  notes:
    'The payments reach the sandbox, once a member is signed in: device.signIn("ann@example.com").',
};

const checkPin = defineCase('story/checkPin', WalletGQL.WalletPinMutation, {
  isSecret: true,
  input: ({ pin }: { pin: string }) => ({ pin }),
  takes: ({ result }) => result === true,
});

const payHarbourCoffee = defineMoneyCase(
  'story/payHarbourCoffee',
  PaymentGQL.PayWithMerchantQrCode,
  {
    async input({ pin }: { pin: string }) {
      const { accounts } = await invoke(CardGQL.GetWalletCardsQuery);
      const accountId = String(accounts?.[0]?.tokens?.tokenValue);
      const { result } = await invoke(PaymentGQL.GetWalletSubsectionIdQuery, { accountId });
      return { amount: 5, pin, qrCode: 'HARBOURCOFFEE0001', walletSubsectionId: String(result) };
    },
    takes: ({ result }) => result?.receipt?.grandTotal,
  },
);

type End = Outcome<unknown> | { kind: 'closed' };

/** A screen with one button, which says how it ended. */
function Checkout({ text, pay }: { text: string; pay: () => Promise<End> }) {
  const [end, setEnd] = useState<string>();
  async function onPress() {
    setEnd('entering');
    const outcome = await pay();
    setEnd(outcome.kind === 'accepted' ? `paid ${outcome.result}` : outcome.kind);
  }
  return (
    <Box flex justifyCenter padding="4" spacing="4">
      <Text variants="h6" textAlignCenter testID="end">
        {end}
      </Text>
      <Button text={text} onPress={onPress} />
      <Drawer checkPin={checkPin} />
    </Box>
  );
}

export const PinDrawer = () => (
  <Checkout
    text="Open Drawer"
    pay={() => withPin(async () => ({ kind: 'accepted', result: 'nothing' }))}
  />
);

export const Pay = () => (
  <Checkout text="Pay 5.00" pay={() => withPin((pin) => payHarbourCoffee({ pin }))} />
);

/** For an operation that has no PIN of its own. */
export const PayAfterCheck = () => (
  <Checkout
    text="Pay 5.00"
    pay={() => withPin((pin) => payHarbourCoffee({ pin }), { isCheckedFirst: true })}
  />
);
