import { mutation, numbers, query, texts, values } from '../registry';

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
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
  GetSpecificConnectionGroup: mutation('getSpecificConnectionGroup', {
    input: 'GetSpecificConnectionGroupInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [connection],
  }),
  DeleteConnectionGroup: mutation('deleteConnectionGroup', {
    input: 'DeleteConnectionGroupInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
  AddConnectionToGroup: mutation('addConnectionToGroup', {
    input: 'AddConnectionToGroupInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
  SearchConnectionByName: mutation('searchConnectionByName', {
    input: 'SearchConnectionByNameInput',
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
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [{ fkPlim: 'value', idTags: 'value', tagsName: 'text', checkActive: 'value' }],
  }),
};
