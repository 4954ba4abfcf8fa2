import { glyph, later, layers, lines, onGrid, placed, shape } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { black60, primary, white } = ink;

const wallet =
  'M17 7V5.75a1.5 1.5 0 0 0-1.5-1.5H5.25a2 2 0 0 0-2 2V17.75a2 2 0 0 0 2 2h13.5a2 2 0 0 0 2-2V9a2 2 0 0 0-2-2H5.5' +
  'M20.5 11h-2.75a2.25 2.25 0 0 0 0 4.5h2.75';
const loadWallet = lines(1.5, `${wallet}M9.5 16.75v-6M7 13l2.5-2.5L12 13`);
const withdrawWallet = lines(1.5, `${wallet}M9.5 10.25v6M7 14l2.5 2.5L12 14`);
const card = 'M12.5 19H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v5';
const receive = layers(
  lines(1.5, `${card}M18 20.25v-6M15.25 16.5 18 13.75l2.75 2.75`),
  shape('M3.75 8h16.5v3H3.75z'),
);
const scanFrame = layers(
  glyph('crop_free', { opacity: 0.87 }),
  shape('M6.5 11.25h11a.75.75 0 0 1 0 1.5h-11a.75.75 0 0 1 0-1.5z', { opacity: 0.87 }),
);
const sparkle = 'M0-3.5C.4-.9.9-.4 3.5 0 .9.4.4.9 0 3.5-.4.9-.9.4-3.5 0-.9-.4-.4-.9 0-3.5z';
const transfer = layers(
  placed(glyph('currency_exchange'), 2.6, 2, 0.88),
  placed(shape(sparkle), 3.4, 5),
);
const redeemDisc = layers(
  shape('M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20z'),
  placed(glyph('redeem', { color: 'white' }), 4.8, 4.8, 0.6),
);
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
  loadWallet: picture(loadWallet, black60),
  loadWalletWhite: picture(loadWallet, white),
  loadWalletCustom: builder(onGrid(32, loadWallet), { grid: 32 }),
  withdrawWallet: picture(withdrawWallet, black60),
  withdrawWalletWhite: picture(withdrawWallet, white),
  withdrawWalletCustom: builder(onGrid(40, withdrawWallet), { grid: 40 }),
  moneyTransfer: picture(transfer, black60),
  moneyTransferCustom: builder(onGrid(32, transfer), { grid: 32 }),
  transactionWhite: picture(glyph('currency_exchange'), white),
  transactionIconCustom: builder(onGrid(40, glyph('currency_exchange')), { grid: 40 }),
  receive: picture(receive, white),
  receiveCustom: builder(receive, { size: 40 }),
  redeem: picture(glyph('redeem'), white),
  redeemFillCustom: builder(redeemDisc, { color: '#1E7CD7' }),
  payAtStoreCustom: builder(
    shape(
      'M3.5 3.5h13A1.5 1.5 0 0 1 18 5v1H2V5a1.5 1.5 0 0 1 1.5-1.5zM2 8h16v7a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 2 15z' +
        'M4.5 12.5V14h2v-1.5zM8 12.5V14h3.5v-1.5z',
      { rule: 'evenodd' },
    ),
    { grid: 20, size: 24, color: '#1E7CD7' },
  ),
  dashboardCustom: builder(onGrid(40, glyph('speed')), { grid: 40 }),

  qrCode: picture(glyph('qr_code'), black60),
  qrCodeCustom: builder(onGrid(32, glyph('qr_code')), { grid: 32 }),
  scan: picture(scanFrame, black60),
  scanCustom: builder(scanFrame),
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
  eyesOutCustom: builder(
    lines(1.5, [
      'M15.5 12a3 3 0 1 1-6 0 3 3 0 0 1 6 0z',
      'M2.75 12s3.5-6.75 9.75-6.75S22.25 12 22.25 12 18.75 18.75 12.5 18.75 2.75 12 2.75 12z',
    ]),
    { grid: [25, 24], color: '#03A271', raw: true },
  ),
  eyesOffCustom: builder(
    lines(
      1.5,
      'M10 5.5a9.4 9.4 0 0 1 2-.25c6.25 0 9.75 6.75 9.75 6.75a16.5 16.5 0 0 1-2.3 3.1' +
        'M6.25 6.9A14.6 14.6 0 0 0 2.25 12S5.75 18.75 12 18.75a9 9 0 0 0 4.9-1.5' +
        'M9.9 9.9a3 3 0 0 0 4.2 4.2M3.5 3.5l17 17',
    ),
    { color: '#03A271', raw: true },
  ),
  qrCodeOffCustom: builder(later('asterisks'), { grid: [126, 10], raw: true }),
  copyIcon: picture(copy, primary),
  copyCustom: builder(placed(copy, 6, 6), { grid: 36, color: primary, raw: true }),
  copyTransactionCustom: builder(copy, { color: '#E70000' }),
};
