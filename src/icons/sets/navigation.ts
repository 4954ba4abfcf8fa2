import { glyph, onGrid, shape } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { black, black60, grey60, primary, white } = ink;

export const navigationIcons = {
  homeIcon: picture(glyph('home'), grey60),
  homeIconActive: picture(glyph('home-fill'), primary),
  homeWhite: picture(glyph('home'), white),
  homeCustom: builder(glyph('home'), { color: black }),
  walletIcon: picture(glyph('account_balance_wallet'), grey60),
  walletIconActive: picture(glyph('account_balance_wallet-fill'), primary),
  messagesIcon: picture(glyph('forum'), grey60),
  messagesIconActive: picture(glyph('forum-fill'), primary),
  connectionsIcon: picture(glyph('group'), grey60),
  connectionsIconActive: picture(glyph('group-fill'), primary),
  transaction: picture(glyph('payments'), grey60),
  transactionActive: picture(glyph('payments-fill'), primary),
  shoppingTab: builder(glyph('local_mall'), { color: primary }),
  moreIcon: picture(glyph('pending'), grey60),
  moreIconActive: picture(glyph('pending-fill'), primary),

  backIcon: picture(glyph('arrow_back'), black),
  whiteBackIcon: picture(glyph('arrow_back'), white),
  chevronRight: picture(glyph('chevron_right'), black60),
  chevronRightCustom: builder(glyph('chevron_right')),
  arrowIcon: picture(glyph('arrow_forward'), black60),
  arrowMini: picture(glyph('arrow_drop_down'), black60),
  arrowMiniDisabled: picture(glyph('arrow_drop_down'), ink.grey20),
  dropdownArrow: picture(glyph('keyboard_arrow_down'), black60),
  /** The fold behind a ribbon's end. */
  triangle: builder(shape('M3 0v8H0z'), { grid: [3, 8], raw: true }),

  close: picture(glyph('close'), black),
  whiteClose: picture(glyph('close'), white),
  cancel: picture(glyph('cancel-fill'), ink.grey40),
  cancelCustom: builder(glyph('cancel-fill')),
  ellipsis: picture(glyph('more_horiz'), black60),
  moreDot: builder(onGrid(32, glyph('more_vert')), { grid: 32 }),
  moreInfo: picture(glyph('info'), ink.grey40),
  sizeFullscreen: picture(glyph('fullscreen'), black60),
  keyboardIcon: picture(glyph('keyboard'), black60),
  refresh: picture(glyph('refresh'), black60),
  deleteButton: picture(glyph('backspace'), black),
  radioUnchecked: picture(glyph('radio_button_unchecked'), ink.grey40),
};
