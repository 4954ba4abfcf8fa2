import { mutation, query, texts, values } from '../registry';
import { defaultCard, walletCard } from './records/cards';

export const CardGQL = {
  GetDefaultVelmoCardQuery: query('getDefaultVelmoPlim', {
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    beside: { accounts: [{ tokens: defaultCard }] },
  }),
  GetWalletCardsQuery: query('getWalletCards', {
    operation: 'Query',
    input: 'GetWalletCardsInput!',
    inputFields: {
      ...texts('accountSpecification?', 'action?', 'appPlatform?', 'excludeCards?'),
      'storeId?': 'number',
      'isRaw?': 'flag',
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    beside: { accounts: [{ tokens: walletCard }] },
  }),
  AddCreditCard25: mutation('addCreditCard', {
    input: 'AddCreditCardInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { maximumNumberOfCreditCard: 'value', token: 'text', ocr: 'value', status: 'value' },
  }),
  InitCreditCardVerification: mutation('initCreditCardVerification', {
    input: 'InitCreditCardVerificationInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'whole',
  }),
  VerifyCreditCard: mutation('verifyCreditCard', {
    input: 'VerifyCreditCardInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { remainingOfVerify: 'value', numberOfVerify: 'value', cardStatus: 'text' },
  }),
  RemoveWalletCardMutation: mutation('deleteCard23', {
    input: 'DeleteCard23Input',
    envelope: ['message', 'status', 'statusCode', 'trace'],
    result: 'text',
  }),
  GenRefundQRCodeMutation: mutation('genQrCodeRefund', {
    input: 'GenQrCodeRefundInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetBalanceMutation: mutation('getBalance', {
    input: 'GetBalanceInput',
    inputFields: { accountToken: 'text' },
    envelope: ['statusCode', 'status', 'message'],
    beside: { balance: 'value', time: 'value', currency: 'text', convertedBalance: 'value' },
  }),
  GetPunkPlimSpecialforUserWallet: mutation('getPunkPlimSpecialforUserWallet', {
    input: 'GetPunkPlimSpecialforUserWalletInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('merchantName', 'campaignDetail', 'imageShow', 'fileNameIconStamp'),
        ...texts('imageMerchant', 'logos', 'imageSpecial'),
        ...values('idCampaignSpecail', 'idCoupon', 'fkUser', 'fkPlim', 'numberStamp'),
        ...values('currentStamp', 'categoryCard', 'currentBuy', 'timeBuy', 'amountGift'),
      },
    ],
  }),
  PunchCardQRCodeDetail: mutation('punchCardQRCodeDetail', {
    input: 'PunchCardQRCodeDetailInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [{ generationCode: 'value', qrCode: 'text' }],
  }),
};
