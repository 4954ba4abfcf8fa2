import { answerMembers, type MembersQuestion } from '../operations';
import { holds, listPage } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { billers, type Biller } from '../world/billers';
import { cardBySubsection, cardOf, type Card } from '../world/cards';
import { addTransaction } from '../world/history';
import { kept } from '../world/kept';
import { moveMoney } from '../world/ledger';
import type { Member } from '../world/members';
import { bahamas, currency, fixedFees, toAmount, toCents } from '../world/money';
import { checkPin } from '../world/paying';
import { Refusal } from '../world/refusal';

/** By their profiles. */
const favoritesOf = kept((_: Member) => new Set<unknown>(['biller-3005']));

const recordOf = (world: World, member: Member, biller: Biller) => ({
  businessName: biller.name,
  favoriteBillPayable: favoritesOf(member).has(biller.profileId),
  logo: pictureAddress(world, biller.name, 'logo'),
  profileId: biller.profileId,
  norvaneId: biller.norvaneId,
  billPayCategory: biller.category,
});

function find(matches: (biller: Biller) => boolean): Biller {
  const biller = billers.find(matches);
  if (!biller) throw new Refusal('merchant_not_found', 'There is no such biller.');
  return biller;
}
const byProfile = (id: unknown) => find(({ profileId }) => profileId === id);

/** Moves the money of a bill, which the member then finds among the transactions. */
export function payBill(
  { world, member }: MembersQuestion,
  card: Card,
  to: string,
  { amount, fee }: { amount: number; fee: number },
) {
  moveMoney(world, { what: 'bill', from: card, to, amount, fee });
  const transaction = addTransaction(world, member, card, {
    category: 'bill_pay',
    type: 'BillPayTransaction',
    target: to,
    amount: -amount - fee,
    fee,
  });
  return transaction;
}

/** In cents, from a cash card. */
const cashCardFee = 50;

answerMembers({
  searchProfile_1({ input, world, member }) {
    const found = billers.filter(({ name }) => holds(name, input.keyword));
    // What is shown is told anew in one page, however long.
    const page = listPage(found, input, Infinity);
    return { ...page, data: page.data.map((biller) => recordOf(world, member, biller)) };
  },
  addFavoriteBillPayable({ input, member }) {
    favoritesOf(member).add(input.profileId);
    return true;
  },
  removeFavoriteBillPayable({ input, member }) {
    favoritesOf(member).delete(input.profileId);
    return true;
  },

  getBillPayLegacyFee({ input }) {
    const fee = fixedFees[input.feeType as keyof typeof fixedFees];
    return {
      subFee: toAmount(fee),
      vat: 0,
      totalFee: toAmount(fee),
      youPay: toAmount(toCents(input.amount) + fee),
      currency: { ...bahamas, currencyCode: currency },
    };
  },
  getConfirmationTransferFormForBillPay({ input }) {
    byProfile(input.merchantProfileId);
    const amount = toCents(input.amount);
    return {
      amount: toAmount(amount),
      fee: toAmount(cashCardFee),
      grandTotal: toAmount(amount + cashCardFee),
      currency,
    };
  },

  conductWithBillPay(asked) {
    const { input, world, member } = asked;
    checkPin(member, input.pin, '1011006');
    const { name } = byProfile(input.merchantProfileId);
    const card = cardBySubsection(member, input.remitterWalletSubsection);
    const amount = toCents(input.amount);
    const { id } = payBill(asked, card, name, { amount, fee: cashCardFee });
    return {
      businessLogo: pictureAddress(world, name, 'logo'),
      businessName: name,
      currency,
      grandTotal: toAmount(amount + cashCardFee),
      totalFee: toAmount(cashCardFee),
      memo: input.memo,
      orderNo: input.orderNo,
      transactionId: id,
    };
  },
  conductBillPayLegacy(asked) {
    const { input, member } = asked;
    checkPin(member, input.walletPin, 'invalid_wallet_pin');
    const { name } = find(({ norvaneId }) => norvaneId === input.merchantNorvaneId);
    const card = cardOf(member, input.sourceCardToken);
    const isCredit = card.accountType === 'CC';
    const fee = fixedFees[isCredit ? 'credit_card_bill_pay_use' : 'sd_bill_pay_use'];
    const paid = payBill(asked, card, name, { amount: toCents(input.amount), fee });
    return {
      transactionId: paid.id,
      referenceId: paid.referenceId,
      balance: toAmount(card.balance),
      currency,
      memo: input.memo,
      accountNumber: input.accountNumber,
      totalFee: toAmount(fee),
    };
  },
});
