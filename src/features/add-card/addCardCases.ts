import { CardGQL, defineCase, WalletGQL } from '@/api';
import { AccountType } from '@/domain/cards/vocabulary';
import type { BankAccount } from './bank-account/bankAccount';

const trimmed = <Fields extends Record<string, string | undefined>>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).map(([name, text]) => [name, text?.trim()])) as Fields;

/** Enters a bank account of the member's as a card of the wallet. */
export const createBankCard = defineCase(
  'addBankAccount/createBankCard',
  WalletGQL.CreateBankAccountQuery,
  {
    isSecret: true,
    changes: 'cardAdded',
    input: (account: BankAccount) => ({
      ...trimmed(account),
      paymentMethod: AccountType.BANK_TRANSFER,
    }),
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
  { isBackground: true, counts: 'first' },
);

export const verifyCreditCard = defineCase(
  'addCreditCard/verifyCreditCard',
  CardGQL.VerifyCreditCard,
  { isSecret: true, changes: 'cardAdded' },
);
