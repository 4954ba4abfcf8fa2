import type { Selected } from '@/api/registry';
import type { powerBill } from '@/api/registries/records/bills';
import { convertToNumberSafely, DateFormat } from '@/core';
import type { Bill, Biller } from '../flow/bill';
import { day, money } from '../flow/told';
import { translate, type TextKey } from '../texts';

type PowerBill = Selected<typeof powerBill>;
/** The account as the biller writes it, whatever was typed. */
export type PowerAccount = Pick<PowerBill, 'orderNumber' | 'locationNumber'> & {
  /** What is owed on it, where that is told before anybody has proved to be the customer. */
  due?: number | null;
};

const amount = (name: TextKey, value: unknown, isAmount = false) => ({
  name: translate(name),
  value: money(value),
  isAmount,
});
const date = (name: TextKey, value: unknown) => ({
  name: translate(name),
  value: day(value, DateFormat.MDY),
});

export function powerBillOf(found: PowerBill, biller: Biller): Bill {
  const { orderNumber, locationNumber, amountDue } = found;
  const name = String(found.name ?? '');
  const number = `${orderNumber ?? ''}-${locationNumber ?? ''}`;
  return {
    kind: 'power',
    biller,
    number,
    order: {
      orderNumber: String(orderNumber ?? ''),
      locationNumber:
        typeof locationNumber === 'number' ? locationNumber : String(locationNumber ?? ''),
    },
    name,
    facts: {
      account_number: {
        name: translate('bplBill.paymentDetails.accountNumber'),
        value: number,
      },
      due_date: date('bplBill.paymentDetails.dueDateOfBill', found.dueDateOfLastBill),
      amount_due: amount('bplBill.paymentDetails.totalAmountDue', amountDue, true),
    },
    customer: {
      userName: { name: translate('bplBill.customerInformation.userName'), value: name },
      accountNumber: {
        name: translate('bplBill.customerInformation.accountNumber'),
        value: number,
      },
      totalAmountDue: amount('bplBill.customerInformation.totalAmountDue', amountDue),
      paymentReceived: amount('bplBill.customerInformation.paymentReceived', found.pendingAmount),
      pendingDue: amount('bplBill.customerInformation.pendingDue', found.amountDueWithoutPending),
      upcomingCharges: amount(
        'bplBill.customerInformation.upcomingCharges',
        found.pendingMiscCharges,
      ),
      amountDueNow: amount('bplBill.customerInformation.amountDueNow', found.amount),
      dueDateOfBill: date('bplBill.customerInformation.dueDateOfBill', found.dueDateOfLastBill),
      lastPayment: amount('bplBill.customerInformation.lastPayment', found.lastPaymentAmount),
      dateLastPayment: date('bplBill.customerInformation.dateLastPayment', found.lastPaymentDate),
      yourLastBill: amount('bplBill.customerInformation.yourLastBill', found.lastBillAmount),
      lastBillIssued: date('bplBill.customerInformation.lastBillIssued', found.lastBillDate),
    },
    due: convertToNumberSafely(found.amount),
    start: 'full',
    owed: amountDue == null ? undefined : convertToNumberSafely(amountDue),
  };
}
