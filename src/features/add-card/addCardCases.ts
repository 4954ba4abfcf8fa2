import { CardGQL, defineCase, WalletGQL } from '@/api';
import { AccountType } from '@/domain/cards/vocabulary';
import type { BankAccount } from './bank-account/bankAccount';

const trimmed = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, text]) => [name, String(text).trim()]),
  ) as Record<keyof Fields, string>;

/** Enters a bank account of the member's as a card of the wallet. */
export const createBankCard = defineCase(
  'addBankAccount/createBankCard',
  WalletGQL.CreateBankAccountQuery,
  {
    isSecret: true,
    changes: 'cardAdded',
    input(account: BankAccount) {
      const { routingNumber, swiftCode, iban, ...rest } = trimmed(account);
      return {
        ...rest,
        routingNumber: routingNumber || undefined,
        swiftCode: swiftCode || undefined,
        iban: iban || undefined,
        paymentMethod: AccountType.BANK_TRANSFER,
      };
    },
  },
);

export const addCreditCard = defineCase('addCreditCard/addCreditCard', CardGQL.AddCreditCard25, {
  isSecret: true,
  changes: 'cardAdded',
});

/** Has a small amount charged to a card, which its owner then tells. */
export const initiateCreditCardVerification = defineCase(
  'addCreditCard/initiateCreditCardVerification',
  CardGQL.InitCreditCardVerification,
  { isBackground: true },
);

export const verifyCreditCard = defineCase(
  'addCreditCard/verifyCreditCard',
  CardGQL.VerifyCreditCard,
  { isSecret: true, changes: 'cardAdded' },
);
