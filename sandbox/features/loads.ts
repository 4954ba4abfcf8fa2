import { whenChanged } from '../control';
import { answerMembers, type MembersQuestion } from '../operations';
import { pictureAddress } from '../pictures';
import { cardBySubsection, cardOf, type Card } from '../world/cards';
import { addTransaction } from '../world/history';
import { kept } from '../world/kept';
import { checkFunds, moveMoney } from '../world/ledger';
import type { Member } from '../world/members';
import { merchants } from '../world/merchants';
import { currency, shareOf, shown, toAmount, toCents } from '../world/money';
import { checkPin } from '../world/paying';
import { pushTo } from '../world/pushes';
import { Refusal } from '../world/refusal';

/** In cents: a credit card costs 3 %. */
const feeOf = (kind: unknown, amount: number) => (kind === 'CC' ? shareOf(amount, 3) : 25);

function load({ world, member, input }: MembersQuestion, source: Card, target: Card) {
  if (source === target) throw new Refusal('same_account', 'This is the same card.');
  const amount = toCents(input.amount);
  const fee = feeOf(source.accountType, amount);
  moveMoney(world, { what: 'load', from: source, to: target, amount, fee });
  const told = { category: 'card_load_from', type: 'CardLoadTransaction' };
  const transaction = addTransaction(world, member, target, {
    ...told,
    target: source.accountType,
    amount,
  });
  return { transaction, amount: toAmount(amount), fee: toAmount(fee) };
}

/** The one-time code on the member's phone, and the one that was verified and may stand in for the PIN. */
const codesOf = kept((_: Member): { sent?: string; verified?: string } => ({}));
const withPin = ['SD VP', 'VP SD'];
/** An exchange with the saving card comes by a channel of its own. */
const isExchange = ({ channel }: MembersQuestion['input']) => channel === '9';

function checkAuthority({ member, input }: MembersQuestion, source: Card, target: Card) {
  const code = input.walletPin;
  const isByPin = withPin.includes(`${source.accountType} ${target.accountType}`);
  if (isByPin || isExchange(input) || source.accountType === 'CC')
    return checkPin(member, code, 'invalid_wallet_pin');
  const codes = codesOf(member);
  if (!codes.verified || codes.verified !== code) throw new Refusal('invalid_otp');
  codes.verified = undefined;
}

type StoreCode = { text: string; card: Card; isRefund: boolean };
/** The code that a member shows to a store at present. */
const storeCodeOf = kept((_: Member): { current?: StoreCode } => ({}));

function createStoreCode({ world, member }: MembersQuestion, token: unknown, isRefund = false) {
  const card = cardOf(member, token);
  const text = `${card.accountId}${world.nextId()}`;
  storeCodeOf(member).current = { text, card, isRefund };
  return text;
}

answerMembers({
  getTransferFeeInfo({ input }) {
    const amount = toCents(input.amount);
    const fee = toAmount(feeOf(input.remitterPaymentMethod, amount));
    return { originalAmount: toAmount(amount), fee, feeVat: 0, totalFee: fee };
  },
  getBrevioFeeLoad({ input }) {
    const totalFee = toAmount(feeOf(input.cardType, toCents(input.amount)));
    return { feeInfo: { convenienceFee: totalFee, fees: totalFee, feesVAT: 0, totalFee } };
  },
  confirmTransferForm({ input, member }) {
    const amount = toCents(input.amount);
    cardBySubsection(member, input.beneficiaryWalletSubsection);
    const { accountType } = cardBySubsection(member, input.remitterWalletSubsection);
    const fee = feeOf(accountType, amount);
    return { amount: toAmount(amount), fee: toAmount(fee), grandTotal: toAmount(amount + fee) };
  },

  loadMoneyFromCard(asked) {
    const { input, member } = asked;
    checkPin(member, input.pin, '1011006');
    const target = cardOf(member, input.beneficiaryWalletSessionId);
    const { amount, fee } = load(asked, cardOf(member, input.remitterWalletSessionId), target);
    return { amount, fee, balance: toAmount(target.balance), currency };
  },
  conductTransferFromCreditCardToCashCard(asked) {
    const { input, member } = asked;
    checkPin(member, input.pin, '1011006');
    const target = cardBySubsection(member, input.beneficiaryWalletSubsection);
    const source = cardBySubsection(member, input.remitterWalletSubsection);
    const { amount, fee, transaction } = load(asked, source, target);
    return { amount, totalFee: fee, receiptId: transaction.id, balance: toAmount(target.balance) };
  },
  topUp(asked) {
    const { input, member } = asked;
    const source = cardOf(member, input.sourceCardToken);
    const target = cardOf(member, input.destCardToken);
    checkAuthority(asked, source, target);
    const { transaction } = load(asked, source, target);
    return { transactionId: transaction.id, balance: toAmount(target.balance), currency };
  },

  /** All cards here hold the same currency. */
  getEstimateLoad({ input, member }) {
    const rate = { estimatedExchangeRate: 1 };
    if (input.amount === '0') return rate;
    const amount = toCents(input.amount);
    const source = cardOf(member, input.sourceToken);
    const fee = feeOf(source.accountType, amount);
    checkFunds(source, amount + fee);
    cardOf(member, input.destToken);
    return {
      ...rate,
      estimatedFee: toAmount(fee),
      youPay: toAmount(amount + fee),
      youGet: toAmount(amount),
    };
  },

  getPaymentMethodConfig: () => ({
    isShowCard: true,
    isShowLoadWithStore: true,
    isShowLoadWithPoints: true,
    isShowExchange: true,
  }),

  sendOtpPayment({ member }) {
    codesOf(member).sent = '4711';
    return 'SUCCESS';
  },
  verifyOTPPayment({ input, member }) {
    const codes = codesOf(member);
    if (!codes.sent || codes.sent !== input.otpCode) throw new Refusal('invalid_otp');
    codes.verified = codes.sent;
    codes.sent = undefined;
    return 'SUCCESS';
  },

  generateCardLoadQrCode: (asked) => createStoreCode(asked, asked.input.velmoplimToken),
  generateSandDollarLoadPOSQrCode: (asked) =>
    createStoreCode(asked, asked.input.sandDollarCardToken),
  genQrCodeRefund: (asked) => createStoreCode(asked, asked.input.cardToken, true),
});

declare module '../control' {
  interface MemberChange {
    loadAtStore?: { amount: number; code: string };
  }
}
whenChanged({
  /** A store reads the member's code and puts money on the card: cash that it takes, or a refund. */
  loadAtStore(member, { amount, code }, world) {
    const { current } = storeCodeOf(member);
    if (!current || current.text !== code) throw new Error('No store takes this code');
    const { card, isRefund } = current;
    const { name } = merchants[0]!;
    const cents = toCents(amount);
    moveMoney(world, { what: isRefund ? 'refund' : 'cash', from: name, to: card, amount: cents });
    storeCodeOf(member).current = undefined;
    const told = isRefund
      ? { category: 'purchase_refund_from', type: 'RefundTransaction' }
      : { category: 'card_load_at_store', type: 'CardLoadTransaction' };
    addTransaction(world, member, card, { ...told, target: name, amount: cents });
    pushTo(world, member, {
      title: isRefund ? 'Refund completed' : 'Load completed',
      body: `${name} has put ${shown(cents)} on your card.`,
      data: {
        pushType: isRefund ? '41' : '32',
        type: 'topup-vp-by-cash',
        amount: String(amount),
        merchantName: name,
        senderName: name,
        logo: pictureAddress(world, name, 'logo'),
      },
    });
  },
});
