import { mutation, query, texts, values } from '../registry';

export const ChatGQL = {
  GetChatToken: query('getChatToken', {
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: texts('token', 'chatSecretKey'),
    isAlwaysSent: 'token',
  }),
  UploadFile: mutation('uploadFileInChat', {
    input: 'UploadFileInChatInput',
    inputFields: {
      channelSid: 'text',
      type: 'number',
      fileInfo: texts('base64', 'contentType', 'fileName'),
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: texts('originalUrl', 'thumbnailUrl'),
  }),
  GetUserTypeByUserId: query('getUserTypeByUserId', {
    input: 'GetUserTypeByUserIdInput',
    inputFields: { id: 'number' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetChatFriends: query('getChatFriends', {
    input: 'GetChatFriendsInput',
    inputFields: {
      page: 'number',
      size: 'number',
      'searchText?': 'text',
      'userId?': 'number',
      'hasMerchant?': 'flag',
      'channelSid?': 'text',
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        ...texts('imageSmall', 'imageMedium', 'imageLarge', 'plimName', 'logo', 'phone'),
        ...texts('userName', 'firstName', 'lastName', 'originalImage'),
        ...values('fkPlim', 'fkUser', 'fkPlimType', 'isMerchant', 'idLinqos'),
      },
    ],
  }),
};
