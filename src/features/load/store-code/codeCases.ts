import { CardGQL, defineCase, invoke, PaymentGQL } from '@/api';
import { type AuthRoot, authSelectors, store } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { os } from '@/platform/os';

function whoAsks() {
  const root = store.getState<AuthRoot>();
  return {
    os: os(),
    deviceToken: authSelectors.getDeviceToken(root) ?? '',
    deviceID: authSelectors.getDeviceId(root) ?? '',
    token: authSelectors.getLoginInformation(root)?.token ?? '-1',
    fkUserApp: authSelectors.getAccountInformation(root)?.idUsers ?? -1,
  };
}

/** A code by which a cashier loads the card with the member's cash. */
export const getLoadCode = defineCase(
  'payment/generateCardLoadQrCode',
  async ({ accountType, tokenValue }: CardRecord) => {
    const token = tokenValue ?? '';
    const { result } =
      accountType === AccountType.SAND_DOLLAR_CARD
        ? await invoke(PaymentGQL.GenerateSandDollarLoadPOSQrCode, { sandDollarCardToken: token })
        : await invoke(PaymentGQL.GetQrCodeMutation, { velmoplimToken: token, ...whoAsks() });
    return result ?? '';
  },
  { counts: 'latest' },
);

/** A code by which a store gives the money of a purchase back to the card. */
export const getRefundCode = defineCase(
  'refund/genRefundQRCode',
  async ({ tokenValue: cardToken }: CardRecord) => {
    if (!cardToken) return '';
    const { result } = await invoke(CardGQL.GenRefundQRCodeMutation, { cardToken });
    return result ?? '';
  },
  { counts: 'latest' },
);
