import { mutation, query, texts, values } from '../registry';

export const WithdrawGQL = {
  GenWithdrawInStoreQrCodeMutation: mutation('genWithdrawInStoreQrCode1', {
    input: 'GenWithdrawInStoreQrCodeInput',
    inputFields: { amount: 'number', ...texts('cardToken', 'walletPin', 'deviceToken?', 'os?') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetWithdrawToBankAccountInfoQuery: query('getWithdrawalRequestInfo', {
    input: 'GetWithdrawalRequestInfoInput',
    inputFields: { amount: 'number', remitterPaymentMethod: 'text' },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('formattedFee', 'formattedFeeVat', 'formattedTotalFee', 'formattedGrandTotal'),
      ...values('originalAmount', 'fee', 'feeVat', 'totalFee', 'grandTotal'),
    },
  }),
  WithdrawalRequestMutation: mutation('withdrawalRequest', {
    movesMoney: true,
    input: 'WithdrawRequestInput',
    inputFields: {
      amount: 'number',
      ...texts('remitterWalletSessionId', 'remitterCardType', 'memo'),
      ...texts('beneficiaryWalletSessionId', 'beneficiaryCardType'),
    },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('formattedAmount', 'formattedFee', 'referenceId', 'memo'),
      ...values('amount', 'fee'),
    },
  }),
  GenerateCashCardApprovalQrCode: mutation('generateCashCardApprovalQrCode', {
    input: 'GenerateCashCardApprovalQrCodeInput',
    inputFields: { amount: 'number', ...texts('walletSubsectionId', 'pin') },
    envelope: ['code', 'status', 'message', 'statusCode'],
    result: values('code', 'timeToLive'),
  }),
};
