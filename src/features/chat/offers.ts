export { followChat, startChat } from './tasks';
