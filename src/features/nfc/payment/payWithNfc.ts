import { Vibration } from 'react-native';
import { moneyInMotion, showError } from '@/api';
import { endsMembership, logger, startTask } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { endPayment } from '@/domain/paying/endPayment';
import { toldPrice } from '@/domain/paying/figures';
import { showPrompt } from '../prompt';
import { canScan } from './canScan';
import { hearToken } from './hearToken';
import { askForMicrophone, mayListen } from './microphone';
import { processPayWithNfc } from './nfcCases';

/** The newest reading. Whatever ends one aborts it, and nothing more comes of it then. */
let newest: AbortController | undefined;

/** A terminal goes on playing: what has paid, or may have, pays nothing more. */
const spent = new Set<string>();

async function pay(token: string, card: CardRecord) {
  spent.add(token);
  const outcome = await moneyInMotion.payWith(card.tokenValue, () =>
    processPayWithNfc({ token, card }),
  );
  const hasNotLeft = outcome.kind === 'notSent' && outcome.reason !== 'toldLater';
  if (outcome.kind === 'refused' || hasNotLeft) spent.delete(token);
  if (outcome.kind !== 'accepted') return showError(outcome, { card, isPaymentFlow: true });
  const { amount, logo, merchantName } = outcome.result;
  endPayment('paymentStatusNewScreen', {
    amountValue: toldPrice(amount),
    paymentService: 'payToMerchant',
    storeInfo: { storeImage: logo, name: merchantName },
  });
}

/** The token to pay with; nothing when there is none, or the member has given it up. */
async function read(reading: AbortController): Promise<string | undefined> {
  const { signal } = reading;
  await askForMicrophone();
  if (!(await canScan()) || signal.aborted) return undefined;

  const prompt = showPrompt(() => reading.abort());
  signal.addEventListener('abort', prompt.close);
  // Given up while the system was still asking, it must not listen behind the closed sheet.
  if (!(await mayListen()) || signal.aborted) return undefined;
  const token = await hearToken(signal, (heard) => !spent.has(heard));
  if (!token || signal.aborted) return undefined;

  prompt.work();
  Vibration.vibrate([0, 100]);
  return token;
}

function tellWhyNot(error: Error) {
  logger.error('No token could be heard:', error.message);
  showError({ kind: 'refused', failure: error }, { isPaymentFlow: true });
}

/** Pays with a card at a terminal, which plays its token to the phone. */
export async function payWithNfc(card: CardRecord) {
  if ((newest && !newest.signal.aborted) || moneyInMotion.isRunning()) return;
  const reading = new AbortController();
  newest = reading;
  const stopFollowing = startTask({ matcher: endsMembership, effect: () => reading.abort() });
  try {
    // Only the reading can fail like this: what goes wrong once money has moved is no failed payment.
    const token = await read(reading).catch(tellWhyNot);
    if (token) await pay(token, card);
  } finally {
    stopFollowing();
    reading.abort();
  }
}
