import { money, mutation, query, texts, values } from '../registry';

export const WithdrawGQL = {
  GenWithdrawInStoreQrCodeMutation: mutation('genWithdrawInStoreQrCode1', {
    input: 'GenWithdrawInStoreQrCodeInput',
    inputFields: { amount: 'money', ...texts('cardToken', 'walletPin', 'deviceToken?', 'os?') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetWithdrawToBankAccountInfoQuery: query('getWithdrawalRequestInfo', {
    input: 'GetWithdrawalRequestInfoInput',
    inputFields: { amount: 'money', remitterPaymentMethod: 'text' },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('formattedFee', 'formattedFeeVat', 'formattedTotalFee', 'formattedGrandTotal'),
      ...values('fee', 'feeVat', 'totalFee'),
      ...money('originalAmount', 'grandTotal'),
    },
  }),
  WithdrawalRequestMutation: mutation('withdrawalRequest', {
    movesMoney: true,
    input: 'WithdrawRequestInput',
    inputFields: {
      amount: 'money',
      ...texts('remitterWalletSessionId', 'remitterCardType', 'memo'),
      ...texts('beneficiaryWalletSessionId', 'beneficiaryCardType'),
    },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('formattedAmount', 'formattedFee', 'referenceId', 'memo'),
      ...values('fee'),
      ...money('amount'),
    },
  }),
  GenerateCashCardApprovalQrCode: mutation('generateCashCardApprovalQrCode', {
    input: 'GenerateCashCardApprovalQrCodeInput',
    inputFields: { amount: 'money', ...texts('walletSubsectionId', 'pin') },
    envelope: ['code', 'status', 'message', 'statusCode'],
    result: values('code', 'timeToLive'),
  }),
};
