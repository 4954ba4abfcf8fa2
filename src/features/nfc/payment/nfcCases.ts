import { defineMoneyCase, jsonText, PaymentGQL } from '@/api';
import { type AuthRoot, authSelectors, memberId, store } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { WalletItem } from '@/domain/cards/WalletItem';
import { readReceipt } from '@/domain/paying/readReceipt';
import { randomUUID } from '@/platform/uuid';

type Heard = { token: string; card: CardRecord };

/** The amount and the merchant are known to the terminal's token alone. */
function requestOf({ token: nfcToken, card }: Heard) {
  const root = store.getState<AuthRoot>();
  const token = authSelectors.getLoginInformation(root)?.token ?? '';
  const member = { token, deviceID: authSelectors.getDeviceId(root) };
  const item = new WalletItem(card);
  return {
    nfcToken,
    isNfc: true,
    paymentMethod: item.accountTypeString,
    plimInfo: jsonText({
      userApp: memberId(),
      ...member,
      orderID: randomUUID(),
      channel: item.getChannel(),
      amountOrigin: 0,
      amount: 0,
      cardToken: item.velmoPlimToken,
    }),
    userInfo: jsonText({ ...member, userIdReceiver: memberId() }),
  };
}

/** Pays with a token that a terminal has played. */
export const processPayWithNfc = defineMoneyCase(
  'nfc/payment/processPayWithNfc',
  PaymentGQL.ProcessPayWithNfc,
  { input: requestOf, takes: readReceipt },
);
