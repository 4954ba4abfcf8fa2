import { malformed, required, translate } from '../texts';

/** What may be left out, until it is typed in. Emptied again, it is told to the server as that. */
const untyped = undefined as string | undefined;

export const noBankAccount = {
  bankName: '',
  cardNumber: '',
  cardHolderName: '',
  routingNumber: untyped,
  swiftCode: untyped,
  iban: untyped,
  address: '',
};
export type BankAccount = typeof noBankAccount;

export const isAlphanumeric = (text: string) => /^[A-Za-z\d]+$/.test(text);
export const isAlphanumericWithSpace = (text: string) => /^[A-Za-z\d ]+$/.test(text);
export const isValidRoutingNumber = (text: string) => /^\d+$/.test(text);

/** As it is printed and copied, a code is often written in groups. */
export const withoutGroups = (code: string) => code.replace(/[\s-]/g, '').toUpperCase();

/** What is wrong with an account; which of the codes it has depends on its country, which isn't asked. */
export function problemsOf(account: BankAccount) {
  const { bankName, cardNumber, cardHolderName, routingNumber, swiftCode, iban, address } = account;
  const names = {
    cardNumber: translate('addBankAccount.bankAccountNumber'),
    routingNumber: translate('addBankAccount.routingNumber'),
    swiftCode: translate('addBankAccount.swiftCode'),
    iban: translate('addBankAccount.iban'),
  };
  return {
    bankName: !bankName && required(translate('addBankAccount.bankName')),
    cardNumber: !cardNumber
      ? required(names.cardNumber)
      : !isAlphanumericWithSpace(cardNumber.trim()) && malformed(names.cardNumber),
    cardHolderName: !cardHolderName && required(translate('addBankAccount.accountHolderName')),
    routingNumber:
      !!routingNumber && !isValidRoutingNumber(routingNumber) && malformed(names.routingNumber),
    swiftCode: !!swiftCode && !isAlphanumeric(swiftCode) && malformed(names.swiftCode),
    iban: !!iban && !isAlphanumeric(iban) && malformed(names.iban),
    address: !address && required(translate('addBankAccount.address')),
  };
}
