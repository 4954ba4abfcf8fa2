export { checkWalletPin } from './pinCases';
