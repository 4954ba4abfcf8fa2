export { chatPlaceOf, isChatInSight, isChatPush } from './push';
export { followChat, nameInChat, startChat } from './tasks';
