import { glyph, later, lines, onGrid } from '../art';
import { builder } from '../builder';
import { couponBackground, ticketBackground } from '../drawings/itemBackgrounds';
import { ink } from '../ink';
import { picture } from '../picture';

const { black60, danger, gold, grey20, info, primary, success, warning, white } = ink;

const gift = glyph('featured_seasonal_and_gifts');

export const shoppingIcons = {
  cart: picture(glyph('shopping_cart'), black60),
  cartWhite: picture(glyph('shopping_cart'), white),
  cartCustom: builder(glyph('shopping_cart', { opacity: 0.87 })),
  plusIcon: picture(glyph('add'), black60),
  plusIconQuantity: picture(glyph('add'), black60),
  minusIconQuantity: picture(glyph('remove'), black60),
  trashCartProductItem: picture(glyph('delete'), black60),
  filter: picture(glyph('filter_alt'), black60),
  filterCustom: builder(glyph('filter_alt')),
  filterIcon: picture(glyph('tune'), black60),
  filterIconCustom: builder(
    lines(
      1.5,
      'M3 8h3.5M12 8h9M3 16h9M17.5 16H21M12 8a2.75 2.75 0 1 1-5.5 0 2.75 2.75 0 0 1 5.5 0zM17.5 16a2.75 2.75 0 1 1-5.5 0 2.75 2.75 0 0 1 5.5 0z',
    ),
    { color: '#666666', raw: true },
  ),
  search: picture(glyph('search'), black60),
  searchBar: builder(
    lines(1.5, ['M17 10.5a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0z', 'm15.25 15.25 5 5']),
    {
      color: '#666666',
      raw: true,
    },
  ),
  sortPriceNone: picture(glyph('swap_vert'), black60),
  sortPriceNoneCustom: builder(glyph('swap_vert'), { color: '#999999' }),
  sortPriceUp: picture(glyph('arrow_upward'), primary),
  sortPriceUpCustom: builder(glyph('arrow_upward'), { color: primary }),
  sortPriceDown: picture(glyph('arrow_downward'), primary),
  sortPriceDownCustom: builder(glyph('arrow_downward'), { color: primary }),
  star: picture(glyph('star-fill'), gold),
  starOutline: picture(glyph('star'), gold),
  starGrey: picture(glyph('star-fill'), grey20),
  /** The fold under a discount ribbon. */
  badgetPartIcon: picture(later('fold'), warning, { grid: 7 }),
  weeklySpecial: picture(glyph('event_available'), primary),
  preparingOrder: picture(glyph('package_2'), warning),
  orderApprove: picture(glyph('order_approve'), info),
  schedule: picture(glyph('schedule'), warning),
  giftCard: picture(glyph('redeem'), primary),
  expireGiftCard: picture(glyph('event_busy'), danger),
  usedGiftCard: picture(glyph('task_alt'), success),
  ticket: picture(glyph('confirmation_number'), primary),
  heartFill: picture(glyph('favorite-fill'), danger),
  heartOutline: picture(glyph('favorite'), black60),

  ticketItemBackground: ticketBackground,
  couponItemBackground: couponBackground,
};

const tile = { grid: 68, color: primary, raw: true };

export const rewardIcons = {
  iconPoint: picture(later('point'), gold, { grid: 40 }),
  loadWithPoints: picture(later('points'), primary, { grid: 40 }),
  crown: picture(glyph('crown-fill'), gold),
  donate: picture(glyph('volunteer_activism'), primary),
  document: picture(glyph('description'), black60),
  rewardIconCustom: builder(gift, { color: '#666666' }),
  pointBalanceIconBgCustom: builder(later('balance'), {
    grid: [113, 118],
    color: '#D5D9F3',
    raw: true,
  }),
  howToEarnPointsCustom: builder(later('howToEarn'), tile),
  myRewardsCustom: builder(later('rewards'), tile),
  pointRedemptionCustom: builder(later('redemption'), tile),
  rewardOptionsCustom: builder(later('options'), tile),
};

export const storeIcons = {
  storeCustom: builder(onGrid(16, glyph('storefront')), { grid: 16, color: '#FFFFFF' }),
  chatIcon: picture(glyph('sms-fill'), primary),
  chatIconCustom: builder(onGrid(20, glyph('sms-fill')), {
    grid: 20,
    size: 24,
    color: '#E70000',
    raw: true,
  }),
};
