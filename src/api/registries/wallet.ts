import { mutation, numbers, query, texts } from '../registry';
import { walletCard, walletSubsection } from './records/cards';
import { linkedMerchant } from './records/merchants';

export const WalletGQL = {
  WalletPinMutation: mutation('validateWalletPin28', {
    input: 'ValidateWalletPin28Input',
    inputFields: { pin: 'text' },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: 'flag',
  }),
  CreateSandDollarMutation: mutation('createSandDollar', {
    envelope: ['message', 'status', 'statusCode'],
    result: texts('last4', 'cardToken'),
  }),
  CreateBankAccountQuery: query('createSubsection', {
    input: 'CreateSubSectionInput!',
    inputFields: {
      ...texts('bankName', 'cardNumber', 'cardHolderName', 'address', 'paymentMethod'),
      ...texts('routingNumber?', 'swiftCode?', 'iban?'),
    },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('subSectionId', 'cardHolder', 'brandName', 'cardLast4', 'formattedBalance'),
      cardBackground: 'text',
    },
    isAlwaysSent: true,
  }),
  GetWalletSubsectionList: query('getWalletSubsectionList', {
    input: 'GetWalletSubsectionListInput!',
    inputFields: { 'hideBalance?': 'flag', 'paymentMethods?': ['text'] },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: [walletSubsection],
  }),
  IssueCardCheck: query('issueCardCheck', {
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('code', 'name', 'accountType', 'bgImgUrl', 'iconImgUrl', 'textColor', 'cardType'),
        ...texts('createdDate', 'lastModifiedDate'),
        id: 'number',
        enabled: 'flag',
        isSystem: 'flag',
      },
    ],
  }),
  IssueCard: mutation('issueCard', {
    input: 'IssueCardInput',
    inputFields: { cardConfigCode: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      ...walletCard,
      metadata: {
        acceptableMerchantOption: 'text',
        isLimitedFunctionality: 'flag',
        acceptedMerchants: [linkedMerchant],
      },
    },
  }),
  AddSpecialToWallet: mutation('addSpecialToWallet', {
    input: 'AddSpecialToWalletInput',
    inputFields: { ...numbers('fkUser', 'fkPlim', 'type', 'idSpecial'), sessionID: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { messages: 'text', userName: 'text', idLinqos: 'value', fkFriend: 'value' },
  }),
};
