import { oneOf } from '../inputFields';
import { mutation, numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';
import { defaultCard, walletCard } from './records/cards';

const photo = texts('base64', 'contentType', 'fileName');

/** What the camera read of the card stands beside what the member typed. */
const newCreditCard = {
  ...texts('cardName', 'cardNum', 'cardExpiry', 'cvv', 'address1', 'address2?', 'zipCode'),
  ...texts('stateAbbr', 'city?', 'countryAbbr', 'island', 'region?', 'sessionId'),
  ...texts('ocrCardName?', 'ocrCardNum?', 'ocrCardExpiry', 'ocrCheckSum'),
  ...texts('ocrFrontScreenCheck?', 'ocrFrontPhotocopyCheck?'),
  ...texts('ocrBackScreenCheck?', 'ocrBackPhotocopyCheck?'),
  'frontSide?': photo,
  'backSide?': photo,
} as const;

export const CardGQL = {
  GetDefaultVelmoCardQuery: query('getDefaultVelmoPlim', {
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    beside: { accounts: [{ tokens: defaultCard }] },
  }),
  GetWalletCardsQuery: query('getWalletCards', {
    operation: 'Query',
    input: 'GetWalletCardsInput!',
    inputFields: {
      'accountSpecification?': oneOf('All', 'SD', 'VP'),
      'action?': oneOf('PAYMENTMETHOD', 'TRANSACTION', 'WITHDRAW'),
      'storeId?': 'number',
      'isRaw?': 'flag',
      'excludeCards?': 'whole',
      'appPlatform?': 'value',
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    beside: { accounts: [{ tokens: walletCard }] },
  }),
  AddCreditCard25: mutation('addCreditCard', {
    input: 'AddCreditCardInput',
    inputFields: newCreditCard,
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { maximumNumberOfCreditCard: 'value', token: 'text', ocr: 'value', status: 'value' },
  }),
  InitCreditCardVerification: mutation('initCreditCardVerification', {
    input: 'InitCreditCardVerificationInput',
    inputFields: { cardToken: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'whole',
  }),
  VerifyCreditCard: mutation('verifyCreditCard', {
    input: 'VerifyCreditCardInput',
    inputFields: { cardToken: 'text', amount: 'number' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { remainingOfVerify: 'value', numberOfVerify: 'value', cardStatus: 'text' },
  }),
  RemoveWalletCardMutation: mutation('deleteCard23', {
    input: 'DeleteCard23Input',
    inputFields: { accountToken: 'text' },
    envelope: ['message', 'status', 'statusCode', 'trace'],
    result: 'text',
  }),
  GenRefundQRCodeMutation: mutation('genQrCodeRefund', {
    input: 'GenQrCodeRefundInput',
    inputFields: { cardToken: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetBalanceMutation: mutation('getBalance', {
    input: 'GetBalanceInput',
    inputFields: { accountToken: 'text' },
    envelope: ['statusCode', 'status', 'message'],
    beside: { balance: 'money', time: 'value', currency: 'text', convertedBalance: 'money' },
  }),
  GetPunkPlimSpecialforUserWallet: mutation('getPunkPlimSpecialforUserWallet', {
    input: 'GetPunkPlimSpecialforUserWalletInput',
    inputFields: { ...wantedPage, fkUser: 'number', keyword: 'text' },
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
    inputFields: { ...numbers('fkUser', 'idCampaignSpecail', 'idCoupon'), keyStore: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [{ generationCode: 'value', qrCode: 'text' }],
  }),
};
