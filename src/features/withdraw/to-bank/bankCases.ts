import { defineCase, defineMoneyCase, WithdrawGQL } from '@/api';
import { convertToNumberSafely } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';

type Quoted = { amount: number; source: CardRecord };

export const getWithdrawToBankAccountInfoQuery = defineCase(
  'payment/withdraw/getWithdrawToBankAccountInfoQuery',
  WithdrawGQL.GetWithdrawToBankAccountInfoQuery,
  {
    input: ({ amount, source }: Quoted) => ({
      amount,
      remitterPaymentMethod: source.accountType ?? '',
    }),
    takes({ result }) {
      if (result?.grandTotal == null) throw new Error('The withdrawal has no total');
      return {
        fee: convertToNumberSafely(result.totalFee),
        total: convertToNumberSafely(result.grandTotal),
      };
    },
  },
);

type Withdrawal = Quoted & { bankAccount: CardRecord; memo: string };

export const withdrawToBankAccount = defineMoneyCase(
  'payment/withdraw/withdrawToBankAccount',
  WithdrawGQL.WithdrawalRequestMutation,
  {
    input: ({ amount, source, bankAccount, memo }: Withdrawal) => ({
      remitterWalletSessionId: source.tokenValue ?? '',
      remitterCardType: source.accountType ?? '',
      beneficiaryWalletSessionId: bankAccount.tokenValue ?? '',
      beneficiaryCardType: bankAccount.accountType ?? '',
      amount,
      memo: memo.trim(),
    }),
  },
);
