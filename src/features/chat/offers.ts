export { chatPlaceOf, isChatInSight, isChatPush } from './push';
export { followChat, hasUnsent, nameInChat, readChatPush, startChat } from './tasks';
