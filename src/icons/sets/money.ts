import { glyph, later, onGrid, placed, shape } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { black60, primary, white } = ink;

const cutEdge = `M0 10V0${'a6 6 0 0 0 12 0h6'.repeat(22)}v10z`;
const copy = glyph('content_copy');

export const moneyIcons = {
  visaCardIcon: picture(later('visa'), white, { grid: 40 }),
  americanExpressCardIcon: picture(later('americanExpress'), white, { grid: 40 }),
  dinersClubCardIcon: picture(later('dinersClub'), white, { grid: 40 }),
  discoverCardIcon: picture(later('discover'), white, { grid: 40 }),
  jcbCardIcon: picture(later('jcb'), white, { grid: 40 }),
  masterCardCardIcon: picture(later('masterCard'), white, { grid: 40 }),
  sandDollarCardIcon: picture(later('sandDollar'), ink.sandDollar, { grid: 40 }),
  ondaloCardIcon: picture(later('house'), primary, { grid: 40 }),
  visaMasterJCBCard: picture(later('anyScheme'), ink.info, { grid: 40 }),
  bankCard: picture(later('bank'), ink.info, { grid: 40 }),
  cashCardDefaultIcon: picture(later('house'), primary, { grid: 40 }),
  storeIcon: picture(later('store'), primary, { grid: 40 }),
  paymentMethodExchange: picture(later('exchange'), primary, { grid: 40 }),
  shiftOn: picture(later('arrowDown'), primary, { grid: 40 }),
  shiftOnDown: picture(later('arrowDown'), primary, { grid: 40 }),

  addCardIcon: picture(glyph('add_card'), black60),
  addCardIconCustom: builder(glyph('add_card')),
  moreIconBank: picture(glyph('more_vert'), black60),
  loadWallet: picture(later('loadWallet'), black60),
  loadWalletWhite: picture(later('loadWallet'), white),
  loadWalletCustom: builder(onGrid(32, later('loadWallet')), { grid: 32 }),
  withdrawWallet: picture(later('withdrawWallet'), black60),
  withdrawWalletWhite: picture(later('withdrawWallet'), white),
  withdrawWalletCustom: builder(onGrid(40, later('withdrawWallet')), { grid: 40 }),
  moneyTransfer: picture(later('transfer'), black60),
  moneyTransferCustom: builder(onGrid(32, later('transfer')), { grid: 32 }),
  transactionWhite: picture(glyph('currency_exchange'), white),
  transactionIconCustom: builder(onGrid(40, glyph('currency_exchange')), { grid: 40 }),
  receive: picture(later('receive'), white),
  receiveCustom: builder(later('receive'), { size: 40 }),
  redeem: picture(glyph('redeem'), white),
  redeemFillCustom: builder(later('redeemDisc'), { color: '#1E7CD7' }),
  payAtStoreCustom: builder(later('paidAtStore'), { grid: 20, size: 24, color: '#1E7CD7' }),
  dashboardCustom: builder(onGrid(40, glyph('speed')), { grid: 40 }),

  qrCode: picture(glyph('qr_code'), black60),
  qrCodeCustom: builder(onGrid(32, glyph('qr_code')), { grid: 32 }),
  scan: picture(later('scanFrame'), black60),
  scanCustom: builder(later('scanFrame')),
  bag: picture(glyph('shopping_bag'), white),
  donateWhite: picture(glyph('volunteer_activism'), white),
  receipt: picture(glyph('receipt_long'), white),
  receiptCutoffLine: picture(shape(cutEdge), '#F5F5F5', { grid: [396, 10], stretched: true }),
  receiptCutoffLineCustom: builder(shape(cutEdge), { grid: 32, raw: true }),

  hiddenCurrency: picture(glyph('more_horiz'), black60),
  visibilityOn: picture(glyph('visibility'), black60),
  visibilityOnCustom: builder(glyph('visibility')),
  visibilityOff: picture(glyph('visibility_off'), black60),
  visibilityOffCustom: builder(onGrid(16, glyph('visibility_off')), { grid: 16 }),
  eyesOutCustom: builder(later('eye'), { grid: [25, 24], color: '#03A271', raw: true }),
  eyesOffCustom: builder(later('eyeOff'), { color: '#03A271', raw: true }),
  qrCodeOffCustom: builder(later('asterisks'), { grid: [126, 10], raw: true }),
  copyIcon: picture(copy, primary),
  copyCustom: builder(placed(copy, 6, 6), { grid: 36, color: primary, raw: true }),
  copyTransactionCustom: builder(copy, { color: '#E70000' }),
};
