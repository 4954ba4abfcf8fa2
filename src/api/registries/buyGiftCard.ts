import { mutation, numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';

export const BuyGiftCardGQL = {
  GetRecipientList: query('getRecipientList', {
    input: 'GetRecipientListInput!',
    inputFields: {
      ...wantedPage,
      ...numbers('fkUser?', 'fkFriend?', 'fkPlim?'),
      'keyword?': 'text',
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [
      {
        ...texts('imageUrl', 'name', 'email'),
        ...values('idPlims', 'fkUser', 'fkProfile', 'fkPlimType'),
      },
    ],
  }),
  GetSearchPeopleAndbusinessPlimLinqoByName: mutation('getSearchPeopleAndbusinessPlimLinqoByName', {
    input: 'GetSearchPeopleAndbusinessPlimLinqoByNameInput',
    inputFields: {
      ...wantedPage,
      ...numbers('fkUser', 'radius', 'categoryType', 'filter', 'activePlim'),
      ...texts('plimName', 'latitude', 'longitude'),
    },
    envelope: ['statusCode', 'status', 'message'],
    result: [
      {
        ...texts('imageUrl', 'name', 'email', 'address', 'kzCode'),
        ...values('idPlims', 'fkUser', 'fkProfile', 'fkPlimType', 'isMerchant', 'latitude'),
        ...values('longitude', 'idLinqos'),
      },
    ],
  }),
};
