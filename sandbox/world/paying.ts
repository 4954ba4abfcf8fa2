import type { World } from '.';
import { processingFee, type Bill } from './bill';
import type { AccountType, Card } from './cards';
import { addTransaction, type Transaction } from './history';
import { kept } from './kept';
import { checkFunds, moveMoney } from './ledger';
import type { Member } from './members';
import type { Merchant } from './merchants';
import { currency, shown } from './money';
import { movePoints } from './points';
import { Refusal } from './refusal';

const triesBeforeLock = 5;

/** Whether the wallet PIN is right. Too many wrong ones in a row lock it. */
export function isPinRight(member: Member, pin: unknown): boolean {
  const isRight = pin === member.pin;
  if (member.wrongPins < triesBeforeLock) member.wrongPins = isRight ? 0 : member.wrongPins + 1;
  if (member.wrongPins < triesBeforeLock) return isRight;
  throw new Refusal(
    'wallet_pin_locked',
    'Your wallet is locked after too many wrong PINs. Please contact customer service.',
  );
}

/** Some orders carry no PIN: they need one that was checked just before, and each takes its own. */
const checkedPins = kept((_: Member): { isWaiting: boolean } => ({ isWaiting: false }));

export const checkPinAhead = (member: Member, pin: unknown) =>
  (checkedPins(member).isWaiting = isPinRight(member, pin));

export function takeCheckedPin(member: Member) {
  const checked = checkedPins(member);
  if (!checked.isWaiting)
    throw new Refusal('invalid_wallet_pin', 'This has a price. Please buy it with your PIN.');
  checked.isWaiting = false;
}

type WrongPinCode = '1011006' | 'invalid_wallet_pin' | 'invalid_pin';

/** Some operations have a code of their own for a wrong PIN. */
export function checkPin(member: Member, pin: unknown, code: WrongPinCode) {
  if (!isPinRight(member, pin)) throw new Refusal(code, 'The PIN is wrong.');
}

type Limit = { day?: number; month?: number };
const limits: Record<'verified' | 'new', Partial<Record<AccountType, Limit>>> = {
  verified: { VP: { day: 200_000, month: 500_000 }, CC: { day: 250_000, month: 1_500_000 } },
  new: { VP: { day: 30_000, month: 50_000 }, SD: { month: 150_000 } },
};
const limitCodes: Partial<Record<AccountType, string>> = { SD: 'sanddollar_', CC: 'creditCard_' };

const spentSince = (transactions: Transaction[], card: Card, from: number) =>
  transactions
    .filter(({ cardToken, type, at }) => cardToken === card.token && isLimited(type) && at >= from)
    .reduce((sum, { amount }) => sum - Math.min(amount, 0), 0);
const isLimited = (type: string) =>
  type === 'CardPurchaseTransaction' || type === 'MoneyTransferTransaction';

const levelOf = ({ kycStatus }: Member) => (kycStatus === 'APPROVED_VERIFIED' ? 'verified' : 'new');

/** The most that a member may move with such a card. */
export const limitsAt = (level: keyof typeof limits, type: AccountType): Limit =>
  limits[level][type] ?? {};
export const limitsOf = (member: Member, { accountType }: Card) =>
  limitsAt(levelOf(member), accountType);

/** What a card has moved of what is limited. */
export function spentWith({ transactions }: Member, card: Card) {
  const now = new Date();
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate()).getTime();
  const thisMonth = new Date(now.getFullYear(), now.getMonth()).getTime();
  return {
    day: spentSince(transactions, card, today),
    month: spentSince(transactions, card, thisMonth),
  };
}

export function checkLimits(member: Member, card: Card, cents: number) {
  const { day = Infinity, month = Infinity } = limitsOf(member, card);
  const spent = spentWith(member, card);
  const check = (span: string, limit: number, before: number) => {
    if (before + cents <= limit) return;
    const [, figure] = shown(limit).split(' ');
    const code = `${limitCodes[card.accountType] ?? ''}limit_transaction_${span}`;
    throw new Refusal(code, '', { result: [{ limit: figure, currency }] });
  };
  check('daily', day, spent.day);
  check('monthly', month, spent.month);
}

/** Moves the money of a bill, or nothing at all. */
export function pay(
  world: World,
  member: Member,
  card: Card,
  merchant: Merchant,
  bill: Bill,
  /** What the member agreed to, where a payment tells it. */
  agreed?: number,
  fee = card.accountType === 'CC' ? processingFee(bill.total).totalFee : 0,
): Transaction {
  const charged = bill.total + fee;
  if (agreed !== undefined && agreed !== charged)
    throw new Refusal('invalid_amount', 'The price has changed. Please check it again.');
  if (card.accountType === 'BA') throw new Refusal('payment_method_not_support');
  checkFunds(card, charged);
  checkLimits(member, card, charged);

  const entry = { what: 'payment', to: merchant.name };
  moveMoney(world, { ...entry, from: card, amount: bill.total, fee });
  if (bill.coupon) bill.coupon.isUsed = true;
  for (const { giftCard, share } of bill.giftCards) {
    giftCard.value -= share;
    moveMoney(world, { ...entry, from: giftCard.name, amount: share });
  }
  if (bill.points) moveMoney(world, { ...entry, from: 'points', amount: bill.pointTotal });
  movePoints(world, member, -bill.points, `Payment at ${merchant.name}`);
  movePoints(world, member, bill.cashback, `Payment at ${merchant.name}`);
  const transaction = addTransaction(world, member, card, {
    category: 'card_purchase_at',
    type: 'CardPurchaseTransaction',
    target: merchant.name,
    amount: -charged,
    fee,
  });
  return transaction;
}
