import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { pictureAddress } from '../pictures';
import { billOf } from '../world/bill';
import { cardOf, type Card } from '../world/cards';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
import { merchants } from '../world/merchants';
import { shown, toAmount, toCents } from '../world/money';
import { checkPin, pay } from '../world/paying';
import { pushTo } from '../world/pushes';

/** In seconds. */
const lifeOfCode = 120;

type PaymentCode = { code: string; card: Card; to: number };
/** The code that a member can show to a cashier: the newest one, once. */
const codeOf = kept((_: Member): { current?: PaymentCode } => ({}));

answerMembers({
  generatePaymentCode({ input, world, member }) {
    checkPin(member, input.pin, '1011006');
    const card = cardOf(member, input.cardToken);
    const code = `${card.accountId}${world.nextId()}`;
    codeOf(member).current = { code, card, to: Date.now() + lifeOfCode * 1_000 };
    return { code, timeToLive: lifeOfCode };
  },
});

declare module '../control' {
  interface MemberChange {
    payAtTill?: { amount: number; code?: string };
  }
}
whenChanged({
  /** A cashier takes the member's payment code: the one that was read off the screen, or the newest. */
  payAtTill(member, { amount, code }, world) {
    const { current } = codeOf(member);
    if (!current || current.to < Date.now() || (code ?? current.code) !== current.code)
      throw new Error('No cashier takes this payment code');
    const merchant = merchants[0]!;
    const bill = billOf(member, merchant, toCents(amount));
    const { fee } = pay(world, member, current.card, merchant, bill);
    codeOf(member).current = undefined;
    pushTo(world, member, {
      title: 'Payment completed',
      body: `You paid ${shown(bill.total)} at ${merchant.name}.`,
      data: {
        pushType: '29',
        moneySpent: String(toAmount(bill.total)),
        totalAmountFee: String(toAmount(fee)),
        senderName: merchant.name,
        logo: pictureAddress(world, merchant.name),
      },
    });
  },
});
