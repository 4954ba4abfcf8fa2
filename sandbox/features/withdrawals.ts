/*
 * Takes money off a card as cash in a store or as a transfer to a bank account. For a store, two
 * operations check the PIN and create a code, and the money moves only when the payOutCash change
 * presents that code in time. For a bank, one operation quotes the fee and another moves the money
 * at once. Both ways leave a WithdrawTransaction in the member's history.
 */
import { whenChanged } from '../control';
import { answerMembers, type MembersQuestion } from '../operations';
import { pictureAddress } from '../pictures';
import { cardBySubsection, cardOf, type Card } from '../world/cards';
import { addTransaction } from '../world/history';
import { kept } from '../world/kept';
import { checkFunds, moveMoney } from '../world/ledger';
import type { Member } from '../world/members';
import { merchants } from '../world/merchants';
import { shown, toAmount, toCents } from '../world/money';
import { checkPin, takeCheckedPin } from '../world/paying';
import { pushTo } from '../world/pushes';
import { Refusal } from '../world/refusal';

/** In seconds. */
const lifeOfCode = 120;
/** In cents. */
const storeFee = 100;
/**
 * In cents too, and flat: it doesn't grow with the amount.
 */
const bankFee = 150;

/**
 * Keeps the card, so that the payout draws on the one the code was made for. The amount is in
 * cents without the fee, and `to` is the time in milliseconds at which the code expires.
 */
type CashCode = { text: string; card: Card; amount: number; to: number };
/** The code for which a store pays out cash: the newest one, once. */
const codeOf = kept((_: Member): { current?: CashCode } => ({}));

/**
 * Replaces the member's earlier code, which stops working at once. Nothing is set aside: the money
 * stays on the card until the payout.
 */
function createCode({ input, world, member }: MembersQuestion, card: Card) {
  const amount = toCents(input.amount);
  // The store's fee has to be covered as well, so a code for 5,000 cents needs 5,100.
  checkFunds(card, amount + storeFee);
  // The two ids are joined as text, not added: account 12 and id 345 give "12345".
  const text = `${card.accountId}${world.nextId()}`;
  codeOf(member).current = { text, card, amount, to: Date.now() + lifeOfCode * 1_000 };
  return text;
}

answerMembers({
  generateCashCardApprovalQrCode(asked) {
    const { input, member } = asked;
    checkPin(member, input.pin, '1011006');
    const card = cardBySubsection(member, input.walletSubsectionId);
    // The lifetime goes along in seconds, while the expiry kept with the code is in milliseconds.
    return { code: createCode(asked, card), timeToLive: lifeOfCode };
  },
  genWithdrawInStoreQrCode1(asked) {
    const { input, member } = asked;
    checkPin(member, input.walletPin, 'invalid_wallet_pin');
    return createCode(asked, cardOf(member, input.cardToken));
  },

  // Only a quote, which changes nothing. It uses the same fee that withdrawalRequest charges, so
  // the two have to stay in step: 10,000 cents come to 10,150.
  getWithdrawalRequestInfo({ input }) {
    const amount = toCents(input.amount);
    return {
      originalAmount: toAmount(amount),
      fee: toAmount(bankFee),
      feeVat: 0,
      totalFee: toAmount(bankFee),
      grandTotal: toAmount(amount + bankFee),
    };
  },
  withdrawalRequest({ input, world, member }) {
    const card = cardOf(member, input.remitterWalletSessionId);
    const account = cardOf(member, input.beneficiaryWalletSessionId);
    // The money may go only to one of the member's own cards of the bank type; others are refused
    // before anything moves.
    if (account.accountType !== 'BA') throw new Refusal('payment_method_not_support');
    const amount = toCents(input.amount);
    // The request's own input is not passed on here, only the member. The call stands before
    // moveMoney, so that a throw leaves the balance alone.
    takeCheckedPin(member);
    moveMoney(world, { what: 'withdrawal', from: card, to: account.name, amount, fee: bankFee });
    // Stays pending, as nothing here completes it. The target is the account's last four digits,
    // by which the transaction list finds the bank's name again.
    const transaction = addTransaction(world, member, card, {
      category: 'withdraw_to_bank_account',
      type: 'WithdrawTransaction',
      target: account.last4,
      amount: -amount - bankFee,
      fee: bankFee,
      status: 'pending',
    });
    const { referenceId } = transaction;
    return { amount: toAmount(amount), fee: toAmount(bankFee), referenceId, memo: input.memo };
  },
});

/**
 * Merges into the interface of the control module, so that the handler below is typed there.
 */
declare module '../control' {
  interface MemberChange {
    payOutCash?: { code: string; isRefused?: boolean };
  }
}
whenChanged({
  /** A cashier reads the member's code and pays out its amount, or can't. */
  payOutCash(member, { code, isRefused = false }, world) {
    const { current } = codeOf(member);
    // A wrong or expired code throws before anything is cleared, so a mistaken attempt doesn't use
    // up the current one.
    if (!current || current.text !== code || current.to < Date.now())
      throw new Error('No store pays out for this code');
    // Cleared before the outcome is looked at, so a refused payout spends the code as well.
    codeOf(member).current = undefined;
    const { card, amount } = current;
    const { name, city } = merchants[0]!;
    // A refusal moves no money and leaves no transaction, but the member still gets the message
    // below.
    if (!isRefused) {
      moveMoney(world, { what: 'withdrawal', from: card, to: name, amount, fee: storeFee });
      const told = { category: 'cash_withdraw_at', type: 'WithdrawTransaction', target: name };
      addTransaction(world, member, card, { ...told, amount: -amount - storeFee, fee: storeFee });
    }
    // The amounts in the data are sent as strings, and the fee stands apart: 5,000 and 100 cents
    // here mean 5,100 taken from the card.
    pushTo(world, member, {
      title: isRefused ? 'Withdrawal failed' : 'Withdrawal completed',
      body: `${shown(amount)} at ${name}`,
      data: {
        pushType: isRefused ? '45' : '40',
        amount: String(toAmount(amount)),
        amountFee: String(toAmount(storeFee)),
        businessName: name,
        businessLogo: pictureAddress(world, name, 'logo'),
        businessLocation: city,
      },
    });
  },
});
