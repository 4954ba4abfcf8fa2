export { chatPlaceOf, isChatInSight, isChatPush } from './push';
export { followChat, hasUnsent, hasUnsentFile, nameInChat, readChatPush, startChat } from './tasks';
