import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { accountOf, accountsOf, billers, type Account } from '../world/billers';
import { cardOf } from '../world/cards';
import { bahamas, toAmount, toCents } from '../world/money';
import { checkPin, takeCheckedPin } from '../world/paying';
import { Refusal } from '../world/refusal';
import { payBill } from './bills';

const orderOf = ({ holder, number, due, isCutOff = false }: Account) => ({
  name: holder,
  amount: toAmount(due),
  disconnected: isCutOff,
  order_id: number,
  order_number: number,
});

const day = (offset: number) => {
  const date = new Date(Date.now() + offset * 86_400_000);
  return date.toISOString().slice(0, 10);
};

/** Some of what is owed isn't due yet. */
const powerBillOf = ({ holder, number, under, due }: Account) => ({
  name: holder,
  orderNumber: number,
  locationNumber: Number(under),
  amount: toAmount(due),
  amountDue: toAmount(due + 3_000),
  pendingAmount: 25,
  amountDueWithoutPending: toAmount(due + 5_500),
  pendingMiscCharges: 4.5,
  dueDateOfLastBill: day(12),
  lastPaymentAmount: 98.2,
  lastPaymentDate: day(-34),
  lastBillAmount: 131.4,
  lastBillDate: day(-18),
});

/** In cents: what a court's order costs on top. */
const courtFeeOf = (method: unknown, amount: number) =>
  method === 'CC' ? Math.round(amount * 0.03) : 0;

answerMembers({
  getOrderById: ({ input, world }) =>
    orderOf(accountOf(world, String(input.clientName), input.orderNumber)),

  getOrdersByCaseNumber({ input, world }) {
    const orders = accountsOf(world).filter(({ under }) => under === input.caseNumber);
    if (!orders.length) throw new Refusal('invalid_case_number');
    return orders.map(orderOf);
  },
  getOrderPaymentFee({ input }) {
    const amount = toCents(input.amount);
    const fee = courtFeeOf(input.paymentMethod, amount);
    return { amount: toAmount(amount), fees: toAmount(fee), finalAmount: toAmount(amount + fee) };
  },

  getAlivBalance({ input, world }) {
    const { number, due } = accountOf(world, 'aliv', input.keyword);
    return { accountId: Number(number), amount: toAmount(due), paymentDueDate: day(9) };
  },
  getAlivCustomerDetail({ input, world }) {
    const { number, holder } = accountOf(world, 'aliv', input.accountID);
    return {
      accountId: Number(number),
      fullname: holder,
      island: 'New Providence',
      topUp24HourLimit: 500,
      topUpPerTransLimit: 100,
      dob: new Date(1990, 4, 17).getTime(),
      homePhone: '2425550101',
      mobilePhone: '2425550100',
    };
  },

  getOrderBPLById: ({ input, world }) =>
    powerBillOf(accountOf(world, 'power-limited', input.orderNumber, input.locationNumber)),
  confirmBPLCustomers({ input, world, member }) {
    const account = accountOf(world, 'power-limited', input.orderNumber, input.locationNumber);
    if (input.email && input.email !== member.email) throw new Refusal('email_not_match');
    if (input.phoneNumber && !member.phoneNumber.endsWith(String(input.phoneNumber)))
      throw new Refusal('phone_not_match');
    return powerBillOf(account);
  },

  payOrder(asked) {
    const { input, world, member } = asked;
    const isPower = input.clientName === 'power-limited';
    if (isPower) takeCheckedPin(member);
    else checkPin(member, input.walletPin, 'invalid_wallet_pin');
    const under = input.caseNumber ?? input.locationNumber;
    const account = accountOf(world, String(input.clientName), input.orderNumber, under);
    const amount = toCents(input.beneficiaryAmount ?? input.amount);
    if (!account.due) throw new Refusal('order_paid', 'This bill has been paid.');
    if (amount > account.due) throw new Refusal('order_changed', 'The bill has changed.');

    const card = cardOf(member, input.cardToken);
    const fee = account.category === 'court-pay' ? courtFeeOf(card.accountType, amount) : 0;
    if (toCents(input.amount) !== amount + fee) throw new Refusal('invalid_amount');
    const { name } = billers.find(({ category }) => category === account.category)!;
    const paid = payBill(asked, card, name, { amount, fee });
    account.due -= amount;
    return {
      transactionId: paid.id,
      referenceId: paid.referenceId,
      last4: card.last4,
      timestamp: paid.at,
      orderNumber: account.number,
      amount: toAmount(amount + fee),
      fees: toAmount(fee),
      remainingAmount: toAmount(account.due),
      userInfo: { name, locale: bahamas },
    };
  },
});

declare module '../control' {
  interface MemberChange {
    /** What the member owes under a number: nothing more once it's paid elsewhere. */
    owes?: { number: string; amount: number };
  }
}
whenChanged({
  owes(_member, { number, amount }, world) {
    const account = accountsOf(world).find((known) => known.number === number);
    if (!account) throw new Error(`Nobody owes anything under ${number}`);
    account.due = amount ? toCents(amount) : 0;
  },
});
