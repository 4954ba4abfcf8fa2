export { hearPushes } from './hearPushes';
