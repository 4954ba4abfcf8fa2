/*
 * Sends money from a member's card to another member, to an outside address or to a merchant. The
 * three paying operations check the PIN, pick the card and find the receiver in their own ways,
 * then share send, which checks, moves and records. Because the receiver is found first, an
 * unknown one is refused before money moves. Sending to a friend also needs a token that the same
 * member has requested beforehand.
 */
import { answerMembers, type MembersQuestion } from '../operations';
import type { World } from '../world';
import { cardOf, type Card } from '../world/cards';
import { addTransaction } from '../world/history';
import { kept } from '../world/kept';
import { checkFunds, moveMoney } from '../world/ledger';
import type { Member } from '../world/members';
import { merchants } from '../world/merchants';
import { currency, fixedFees, toAmount, toCents } from '../world/money';
import { checkLimits, checkPin } from '../world/paying';
import { Refusal } from '../world/refusal';

/**
 * Only VP cards pay the first fee; a card of any other type pays the Sand Dollar one.
 */
const feeOf = (card: Card) =>
  fixedFees[card.accountType === 'VP' ? 'p2p_transfer' : 'sd_p2p_transfer'];

const nameOf = ({ fname, lname }: Member) => `${fname} ${lname}`;

/** The Sand Dollar network knows members by their own addresses, and others who aren't members. */
const addressOf = ({ fname, lname }: Member) =>
  `${fname}.${lname}@sanddollar.example`.toLowerCase();
const outsiders = ['ISLANDTAXI01', 'SEAGRAPEINN2'];

/**
 * Someone outside has just a name. A member without an account of the wanted kind has no card
 * here, and send then treats the name as the destination.
 */
type Receiver = { name: string; member?: Member; card?: Card };

const accountOf = (member: Member, kind: Card['accountType']): Receiver => ({
  name: nameOf(member),
  member,
  card: member.cards.find(({ accountType }) => accountType === kind),
});

/**
 * Finds who has a network address. Members are matched whatever the case of the letters, outsiders
 * only exactly, so 'islandtaxi01' is refused. A member receives on the SD card.
 */
function receiverAt({ members }: World, address: string): Receiver {
  const member = members.find((known) => addressOf(known) === address.toLowerCase());
  if (member) return accountOf(member, 'SD');
  if (!outsiders.includes(address)) throw new Refusal('recipient_not_found', 'Nobody has it.');
  return { name: address };
}

/**
 * Finds a friend or a merchant by user id, without converting its type. Where both have the id,
 * the member wins, and receives on the VP card rather than the SD one.
 */
function receiverOf({ members }: World, id: unknown): Receiver {
  const member = members.find(({ idUsers }) => idUsers === id);
  const merchant = merchants.find(({ fkUser }) => fkUser === id);
  if (member) return accountOf(member, 'VP');
  if (!merchant) throw new Refusal('recipient_not_found', 'There is no such member.');
  return { name: merchant.name };
}

/** Moves the money, which both sides then find among their transactions. */
function send({ world, member, input }: MembersQuestion, card: Card, to: Receiver, fee: number) {
  // Compares the objects themselves, so the receiver has to come from the same world as the asking
  // member.
  if (to.member === member) throw new Refusal('same_account', 'This is your own account.');
  const amount = toCents(input.amount);
  // Funds and limits are checked before the move, so a refusal leaves balances and histories as
  // they were. Both count the fee: sending 1,000 cents at a fee of 25 needs 1,025.
  checkFunds(card, amount + fee);
  checkLimits(member, card, amount + fee);
  moveMoney(world, { what: 'transfer', from: card, to: to.card ?? to.name, amount, fee });
  const told = { type: 'MoneyTransferTransaction', memo: input.memo as string | undefined };
  // The sender's entry carries the fee within its amount, -1,025 in that example, and names it
  // separately as well.
  const sent = { category: 'transfer_money_to', target: to.name, amount: -amount - fee, fee };
  const transaction = addTransaction(world, member, card, { ...told, ...sent });
  // The receiver's entry is the plain amount, 1,000, without the fee. Receivers without a card get
  // no entry, since there is no account to put it under.
  if (to.member && to.card) {
    const received = { category: 'receive_money_from', target: nameOf(member), amount };
    addTransaction(world, to.member, to.card, { ...told, ...received });
  }
  // The sender's entry, from which the callers take the id, the reference and the negative amount.
  return transaction;
}

/** The tokens that wait for their transfer. */
const tokensOf = kept((_: Member) => new Set<string>());

function checkSandDollars(card: Card) {
  if (card.accountType !== 'SD') throw new Refusal('payment_method_not_support');
}

answerMembers({
  // Returns nothing: the amount is within the limits when checkLimits doesn't throw.
  verifyPaymentLimit({ input, member }) {
    checkLimits(member, cardOf(member, input.sourceCardToken), toCents(input.amount));
  },

  getKeyQrCode: ({ member }) => `zudo:qr/${addressOf(member)}`,

  // The token is remembered for this member only, so nobody else can send money with it.
  generateTransactionRequestToken({ world, member }) {
    const token = `request-${world.nextId()}`;
    tokensOf(member).add(token);
    return token;
  },
  sendMoneyToFriendWithToken(asked) {
    const { input, world, member } = asked;
    // Whatever becomes of the transfer, its token is used up.
    if (!tokensOf(member).delete(String(input.paymentToken)))
      throw new Refusal('invalid_token', 'The request is not valid any more.');
    // Stands after the token is spent, so a wrong PIN costs the member a new token as well.
    checkPin(member, input.walletPin, 'invalid_wallet_pin');
    const card = cardOf(member, input.srcCardToken);
    const to = receiverOf(world, input.friendId);
    const { id, referenceId } = send(asked, card, to, feeOf(card));
    // Has to be read after send, or it would show the balance from before the transfer.
    return { transactionId: id, referenceId, currency, balance: toAmount(card.balance) };
  },
  transferExternalSandDollar(asked) {
    const { input, world, member } = asked;
    checkPin(member, input.walletPin, 'invalid_wallet_pin');
    const card = cardOf(member, input.cardToken);
    checkSandDollars(card);
    // Gives no result back; success shows only in the absence of a refusal.
    send(asked, card, receiverAt(world, String(input.recipient)), feeOf(card));
  },
  /** Pays a till or an invoice by its address. All of them are the first merchant's. */
  ravloSanddollar(asked) {
    const { input, member } = asked;
    checkPin(member, input.walletPin, 'invalid_wallet_pin');
    const card = cardOf(member, input.sourceCardToken);
    checkSandDollars(card);
    const { name } = merchants[0]!;
    // The receiver is a bare name, so the payment appears in the payer's history alone. It is free
    // of charge.
    const { id, referenceId, amount } = send(asked, card, { name }, 0);
    // The entry's amount is negative for the payer, so it is turned round: -2,000 becomes 2,000
    // cents before conversion.
    return [{ transactionId: id, referenceId, amount: toAmount(-amount), merchantName: name }];
  },
});
