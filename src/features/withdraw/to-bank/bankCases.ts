import { defineCase, defineMoneyCase, WithdrawGQL } from '@/api';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { toldFee, toldPrice } from '@/domain/paying/figures';

type Quoted = { amount: number; source: CardRecord };

export const getWithdrawToBankAccountInfoQuery = defineCase(
  'payment/withdraw/getWithdrawToBankAccountInfoQuery',
  WithdrawGQL.GetWithdrawToBankAccountInfoQuery,
  {
    input: ({ amount, source }: Quoted) => ({
      amount,
      remitterPaymentMethod: source.accountType ?? '',
    }),
    takes: ({ result }) => ({
      fee: toldFee(result?.totalFee),
      total: toldPrice(result?.grandTotal),
    }),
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
