import { mutation, numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';

const connection = {
  ...texts('imageSmall', 'imageLarge', 'imageMedium', 'name', 'plimName', 'cityName', 'nameCate'),
  ...texts('nameSubCate', 'phone'),
  ...values('idPlims', 'fkPlim', 'fkUser', 'fkProfile', 'fkPlimType', 'linqoLabel', 'lastUpdate'),
  ...values('storeDiscount', 'taxPercent', 'starRank', 'distance', 'isMerchant', 'isKnZone'),
  ...values('idZoneG', 'latitude', 'longitude', 'openHour', 'closeHour', 'idLinqos'),
} as const;

export const ConnectionGQL = {
  GetUserConnectionGroup: query('getUserConnectionGroup', {
    input: 'GetUserConnectionGroupInput',
    inputFields: numbers('fkPlim', 'fkUser'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('tagsName', 'imageSmall', 'imageSmallSecond', 'imageSmallThird'),
        ...values('tagsId', 'arrfkPlim', 'countNumPlim', 'displayUsers'),
      },
    ],
  }),
  CreateNewConnectionGroup: mutation('createNewConnectionGroup', {
    input: 'CreateNewConnectionGroupInput',
    inputFields: { fkUser: 'number', ...texts('sessionID', 'tagsName') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
  GetSpecificConnectionGroup: mutation('getSpecificConnectionGroup', {
    input: 'GetSpecificConnectionGroupInput',
    inputFields: {
      ...wantedPage,
      ...numbers('fkUser', 'latitude?', 'longitude?'),
      ...texts('arrPlim', 'keyword'),
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [connection],
  }),
  DeleteConnectionGroup: mutation('deleteConnectionGroup', {
    input: 'DeleteConnectionGroupInput',
    inputFields: { fkUser: 'number', ...texts('sessionID', 'tagNameOld', 'tagNameNew') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
  AddConnectionToGroup: mutation('addConnectionToGroup', {
    input: 'AddConnectionToGroupInput',
    inputFields: {
      ...numbers('fkUser', 'tagId'),
      ...texts('sessionID', 'listfkPlimNews', 'listfkPlimOld'),
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
  SearchConnectionByName: mutation('searchConnectionByName', {
    input: 'SearchConnectionByNameInput',
    inputFields: {
      ...wantedPage,
      ...numbers('fkPlimActive', 'fkUser'),
      keyWordPlimName: 'text',
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [connection],
  }),
  DisconnectWithPlim: mutation('disconnectWithPlim', {
    input: 'DisconnectWithPlimInput',
    inputFields: { ...numbers('fkUser', 'idLinqos'), sessionID: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
  AddConnectionWithPlim: mutation('addConnectionWithPlim', {
    input: 'AddConnectionWithPlimInput',
    inputFields: {
      ...numbers('fkPlim', 'fkMe', 'fkFriend', 'fkFriendPlim', 'fkLocationType'),
      sessionID: 'text',
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [values('idLiqo')],
  }),
  GetConnectionStatusWithPlim: query('getConnectionStatusWithPlim', {
    input: 'GetConnectionStatusWithPlimInput',
    inputFields: numbers('fkUser', 'fkPlim'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('plimName', 'imageSmall'),
        ...values('fkPlim', 'fkUser', 'approved', 'isTraded', 'idLinqos'),
      },
    ],
  }),
  AddPlimToGroups: mutation('addPlimToGroups', {
    input: 'AddPlimToGroupsInput',
    inputFields: { ...numbers('fkPlim', 'fkUser'), ...texts('sessionID', 'arrIdTags') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [{ fkPlim: 'value', idTags: 'value', tagsName: 'text', checkActive: 'value' }],
  }),
};
