import { ChatGQL, defineCase } from '@/api';

/** What opens the hosted service, and the texts that were written in cipher. */
export const getChatToken = defineCase('chat/getChatToken', ChatGQL.GetChatToken, {
  isBackground: true,
  takes: ({ result }) => ({ token: result?.token, secretKey: result?.chatSecretKey ?? undefined }),
});

/** Keeps a picture or a video for everybody in a conversation. */
export const uploadFile = defineCase('chat/uploadFile', ChatGQL.UploadFile, {
  isBackground: true,
  takes: ({ result }) => ({
    attachmentUrl: result?.originalUrl ?? '',
    thumbnailUrl: result?.thumbnailUrl ?? undefined,
  }),
});

/**
 * The members whom the platform knows in a conversation, or among those who can be written to. In the chat
 * service everybody chooses their own name; here they have the one that the platform knows them by.
 */
export const getChatFriends = defineCase('chat/getChatFriends', ChatGQL.GetChatFriends, {
  takes: ({ result }) => result ?? [],
});

type UserType = 'MERCHANT' | 'CONSUMER' | 'UNKNOWN';

export const getUserType = defineCase('chat/getUserType', ChatGQL.GetUserTypeByUserId, {
  isBackground: true,
  takes: ({ result }): UserType =>
    result === 'MERCHANT' || result === 'CONSUMER' ? result : 'UNKNOWN',
});
