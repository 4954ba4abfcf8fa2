export { announceMessages } from './announceMessages';
export { askForMessages, makeChannels } from './announcing';
export { noteArrivals } from './arrival';
export { hearPushes } from './hearPushes';
