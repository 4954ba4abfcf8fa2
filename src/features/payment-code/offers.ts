import { handOver, NavigationService } from '@/core';
import { enterPin } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';

/** Asks for the wallet PIN, and shows the code by which a cashier takes money from the card. */
export async function openPaymentCode(initSourceCard?: CardRecord) {
  const pin = await enterPin();
  if (!pin) return;
  handOver('paymentQRCode', { pin });
  NavigationService.navigate('paymentQRCode', { initSourceCard });
}
