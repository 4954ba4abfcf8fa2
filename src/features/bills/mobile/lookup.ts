import type { Selected } from '@/api/registry';
import type { mobileCustomer } from '@/api/registries/records/bills';
import { authSelectors, convertToNumberSafely, setPreviousAlivAccountNumber } from '@/core';
import { accepted } from '@/domain/paying/outcomes';
import type { Bill, Facts } from '../flow/bill';
import type { Lookup } from '../flow/lookup';
import { day, money, moneyIfTold } from '../flow/told';
import { translate } from '../texts';
import { getAlivBalance, getAlivCustomerDetail } from './mobileCases';

const told = (value: unknown) => String(value ?? '');

const customerFacts = (customer: Selected<typeof mobileCustomer>): Facts => ({
  userName: { name: translate('aliv.userName'), value: told(customer.fullname) },
  accountNumber: { name: translate('aliv.accountNumber'), value: told(customer.accountId) },
  yearOfBirth: { name: translate('aliv.yearOfBirth'), value: day(customer.dob, 'YYYY') },
  topUpTransactionLimit: {
    name: translate('aliv.topUpTransactionLimit'),
    value: moneyIfTold(customer.topUpPerTransLimit),
  },
  topUp24Limit: {
    name: translate('aliv.topUp24Limit'),
    value: moneyIfTold(customer.topUp24HourLimit),
  },
  altPhone: { name: translate('aliv.altPhone'), value: told(customer.altPhoneNumber) },
  homePhone: { name: translate('aliv.homePhone'), value: told(customer.homePhone) },
  mobilePhone: { name: translate('aliv.mobilePhone'), value: told(customer.mobilePhone) },
  island: { name: translate('aliv.island'), value: told(customer.island) },
});

export const mobileLookup: Lookup = {
  known: authSelectors.getPreviousAlivAccountNumber,
  remember: setPreviousAlivAccountNumber,
  label: translate('aliv.accountNumber'),
  placeholder: translate('aliv.enterAccountNumber'),
  isOfDigits: true,
  required: translate('validationMessages.standard070', {
    fieldName: translate('aliv.accountNumber'),
  }),
  wrong: (code) =>
    code === 'aliv_not_found'
      ? translate('aliv.accNumberInvalid', { accNum: translate('aliv.accountNumber') })
      : undefined,
  async find(keyword, biller, onFound) {
    const balance = await getAlivBalance({ keyword, type: 'ACCOUNT_ID' });
    if (balance.kind !== 'accepted') return balance;
    onFound?.();
    const { accountId, amount, paymentDueDate } = balance.result;
    const customer = await getAlivCustomerDetail({ accountID: accountId ?? '' });
    if (customer.kind !== 'accepted') return customer;
    const number = told(customer.result.accountId);
    const bill: Bill = {
      kind: 'mobile',
      biller,
      number,
      order: { orderNumber: number },
      name: told(customer.result.fullname),
      facts: {
        accountNumber: { name: translate('aliv.accountNumber'), value: number },
        dueDate: {
          name: translate('aliv.dueDate'),
          value: day(paymentDueDate, 'MM/DD/YYYY'),
        },
        balance: { name: translate('aliv.balance'), value: money(amount), isAmount: true },
      },
      customer: customerFacts(customer.result),
      due: convertToNumberSafely(amount),
    };
    return accepted({ opens: 'billPayAlivPaymentDetails', params: { bill } });
  },
};
