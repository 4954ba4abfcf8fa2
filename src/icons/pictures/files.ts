import type { ImageRequireSource } from 'react-native';

type ByTenant = Readonly<Record<'ondalo' | 'qwvapp' | '1004' | '1007', ImageRequireSource>>;

export const drawn = {
  'app-ic': require('../../../assets/pictures/app-ic.png'),
  'backdrop-camera-scan': require('../../../assets/pictures/backdrop-camera-scan.png'),
  bank_account: require('../../../assets/pictures/bank_account.png'),
  bg_gift_cash_card: require('../../../assets/pictures/bg_gift_cash_card.png'),
  bg_physical_sd_card: require('../../../assets/pictures/bg_physical_sd_card.png'),
  body_giftcard: require('../../../assets/pictures/body_giftcard.png'),
  bpl_background: require('../../../assets/pictures/bpl_background.png'),
  'business-card-backdrop': require('../../../assets/pictures/business-card-backdrop.png'),
  'calendar-ic': require('../../../assets/pictures/calendar-ic.png'),
  cancel: require('../../../assets/pictures/cancel.png'),
  'cards-ic': require('../../../assets/pictures/cards-ic.png'),
  'chat-outline-ic': require('../../../assets/pictures/chat-outline-ic.png'),
  'chevron-right-ic': require('../../../assets/pictures/chevron-right-ic.png'),
  coupon_card: require('../../../assets/pictures/coupon_card.png'),
  coupon_card_dash: require('../../../assets/pictures/coupon_card_dash.png'),
  coupon_loading_card: require('../../../assets/pictures/coupon_loading_card.png'),
  coupon_mask: require('../../../assets/pictures/coupon_mask.png'),
  'cross-ic': require('../../../assets/pictures/cross-ic.png'),
  default_card_background: require('../../../assets/pictures/default_card_background.png'),
  'example-product-information': require('../../../assets/pictures/example-product-information.png'),
  'example-product-information2': require('../../../assets/pictures/example-product-information2.png'),
  'external-branches': require('../../../assets/pictures/external-branches.png'),
  gift_card: require('../../../assets/pictures/gift_card.png'),
  'group-outline-ic': require('../../../assets/pictures/group-outline-ic.png'),
  head_giftcard: require('../../../assets/pictures/head_giftcard.png'),
  'home-outline-ic': require('../../../assets/pictures/home-outline-ic.png'),
  'image-default': require('../../../assets/pictures/image-default.png'),
  'image-example': require('../../../assets/pictures/image-example.png'),
  information: require('../../../assets/pictures/information.png'),
  'menu-ic': require('../../../assets/pictures/menu-ic.png'),
  micro: require('../../../assets/pictures/micro.png'),
  'no-card-found': require('../../../assets/pictures/no-card-found.png'),
  'payment-method-card': require('../../../assets/pictures/payment-method-card.png'),
  'payment-method-points': require('../../../assets/pictures/payment-method-points.png'),
  'payment-method-store': require('../../../assets/pictures/payment-method-store.png'),
  sand_dollar_bg: require('../../../assets/pictures/sand_dollar_bg.png'),
  'sd-external-avatar': require('../../../assets/pictures/sd-external-avatar.png'),
  search: require('../../../assets/pictures/search.png'),
  smile: require('../../../assets/pictures/smile.png'),
  splash_screen: require('../../../assets/pictures/splash_screen.png'),
  star: require('../../../assets/pictures/star.png'),
  'star-grey': require('../../../assets/pictures/star-grey.png'),
  'tickets-item-to-buy-background': require('../../../assets/pictures/tickets-item-to-buy-background.png'),
  'time-ic': require('../../../assets/pictures/time-ic.png'),
  'trash-ic': require('../../../assets/pictures/trash-ic.png'),
  'user-avatar-default': require('../../../assets/pictures/user-avatar-default.png'),
  velmoplim_master_nv: require('../../../assets/pictures/velmoplim_master_nv.png'),
  visa_bg: require('../../../assets/pictures/visa_bg.png'),
  'wallet-outline-ic': require('../../../assets/pictures/wallet-outline-ic.png'),
  weekly_special: require('../../../assets/pictures/weekly_special.png'),
};

/** In one colour and its tints, which `Image` makes the tenant's. */
export const tinted = {
  'avatar-section': require('../../../assets/pictures/avatar-section.png'),
  awesome: require('../../../assets/pictures/awesome.png'),
  bank_account_ic_add: require('../../../assets/pictures/bank_account_ic_add.png'),
  'bg-payment-method-card': require('../../../assets/pictures/bg-payment-method-card.png'),
  'bg-payment-method-exchange': require('../../../assets/pictures/bg-payment-method-exchange.png'),
  'bg-payment-method-points': require('../../../assets/pictures/bg-payment-method-points.png'),
  'bg-payment-method-store': require('../../../assets/pictures/bg-payment-method-store.png'),
  credit_card_ic_add: require('../../../assets/pictures/credit_card_ic_add.png'),
  'face-guideline': require('../../../assets/pictures/face-guideline.png'),
  'more-service-icon': require('../../../assets/pictures/more-service-icon.png'),
};

/** Each tenant's mark and name, for light grounds, by the value of X_TENANT. */
export const tenantLogo: ByTenant = {
  ondalo: require('../../../assets/tenants/ondalo/logo.png'),
  qwvapp: require('../../../assets/tenants/qwv/logo.png'),
  1004: require('../../../assets/tenants/plim/logo.png'),
  1007: require('../../../assets/tenants/caldora/logo.png'),
};

/** The same in white, for the brand colour and its gradient. */
export const tenantLogoWhite: ByTenant = {
  ondalo: require('../../../assets/tenants/ondalo/logo-white.png'),
  qwvapp: require('../../../assets/tenants/qwv/logo-white.png'),
  1004: require('../../../assets/tenants/plim/logo-white.png'),
  1007: require('../../../assets/tenants/caldora/logo-white.png'),
};

export const tenantCashCard: ByTenant = {
  ondalo: require('../../../assets/tenants/ondalo/cash-card.png'),
  qwvapp: require('../../../assets/tenants/qwv/cash-card.png'),
  1004: require('../../../assets/tenants/plim/cash-card.png'),
  1007: require('../../../assets/tenants/caldora/cash-card.png'),
};
