import { oneOf } from '../inputFields';
import { money, mutation, numbers, query, single, texts, values } from '../registry';
import { wantedPage } from './records/lists';

export const TransferGQL = {
  GetFriendWithCardQuery: query('getFriendWithCard', {
    operation: 'Query',
    input: 'GetFriendWithCardInput!',
    inputFields: { ...wantedPage, ...numbers('fkUser', 'fkPlimActive') },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [
      {
        ...texts('imageSmall', 'imageMedium', 'imageLarge', 'plimName', 'cityName', 'position'),
        ...texts('company', 'tagline', 'description', 'userName', 'logo', 'originalImage'),
        ...texts('nameCate', 'nameSubCate', 'phone'),
        ...values('fkPlim', 'fkUser', 'fkPlimType', 'approved', 'isOnline', 'lastUpdate'),
        ...values('timeServer', 'accountId', 'storeDiscount', 'starRank', 'distance', 'isMerchant'),
        ...values('isKnZone', 'idZoneG', 'latitude', 'longitude', 'idLinqos', 'openHour'),
        closeHour: 'value',
      },
    ],
  }),
  SendMoneyToFriendWithToken: mutation('sendMoneyToFriendWithToken', {
    movesMoney: true,
    input: 'SendMoneyToFriendWithTokenInput',
    inputFields: {
      ...numbers('friendId'),
      ...money('amount'),
      ...texts('friendEmail', 'srcCardToken', 'paymentToken', 'nameCategory', 'memo?', 'walletPin'),
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: single({
      ...texts('currency', 'referenceId'),
      ...values('transactionId', 'limit', 'oneTimePrintable'),
      ...money('balance'),
      cardInfo: {
        ...texts('accountType', 'token'),
        ...values('id', 'userId', 'status', 'timestamp'),
      },
      supportedCurrencies: 'whole',
    }),
  }),
  GenerateTransactionRequestToken: mutation('generateTransactionRequestToken', {
    input: 'GenerateTransactionRequestTokenInput',
    inputFields: { requestType: oneOf('SEND_MONEY') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  TransferExternalSandDollar: mutation('transferExternalSandDollar', {
    movesMoney: true,
    input: 'TransferExternalSandDollarInput',
    inputFields: { amount: 'money', ...texts('cardToken', 'recipient', 'memo', 'walletPin') },
    envelope: ['status', 'statusCode', 'code', 'message'],
  }),
};
