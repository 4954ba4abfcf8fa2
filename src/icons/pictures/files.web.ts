import type { ImageRequireSource } from 'react-native';

type ByTenant = Readonly<Record<'ondalo' | 'qwvapp' | '1004' | '1007', ImageRequireSource>>;

// The bundler gives browsers a PNG's smallest size only, so they draw the sources instead.
export const drawn = {
  'app-ic': require('../../../assets/pictures/source/app-ic.svg'),
  'backdrop-camera-scan': require('../../../assets/pictures/source/backdrop-camera-scan.svg'),
  bank_account: require('../../../assets/pictures/source/bank_account.svg'),
  bg_gift_cash_card: require('../../../assets/pictures/source/bg_gift_cash_card.svg'),
  bg_physical_sd_card: require('../../../assets/pictures/source/bg_physical_sd_card.svg'),
  body_giftcard: require('../../../assets/pictures/source/body_giftcard.svg'),
  bpl_background: require('../../../assets/pictures/source/bpl_background.svg'),
  'business-card-backdrop': require('../../../assets/pictures/source/business-card-backdrop.svg'),
  'calendar-ic': require('../../../assets/pictures/source/calendar-ic.svg'),
  cancel: require('../../../assets/pictures/source/cancel.svg'),
  'cards-ic': require('../../../assets/pictures/source/cards-ic.svg'),
  'chat-outline-ic': require('../../../assets/pictures/source/chat-outline-ic.svg'),
  'chevron-right-ic': require('../../../assets/pictures/source/chevron-right-ic.svg'),
  coupon_card: require('../../../assets/pictures/source/coupon_card.svg'),
  coupon_card_dash: require('../../../assets/pictures/source/coupon_card_dash.svg'),
  coupon_loading_card: require('../../../assets/pictures/source/coupon_loading_card.svg'),
  coupon_mask: require('../../../assets/pictures/source/coupon_mask.svg'),
  'cross-ic': require('../../../assets/pictures/source/cross-ic.svg'),
  default_card_background: require('../../../assets/pictures/source/default_card_background.svg'),
  'example-product-information': require('../../../assets/pictures/source/example-product-information.svg'),
  'example-product-information2': require('../../../assets/pictures/source/example-product-information2.svg'),
  'external-branches': require('../../../assets/pictures/source/external-branches.svg'),
  gift_card: require('../../../assets/pictures/source/gift_card.svg'),
  'group-outline-ic': require('../../../assets/pictures/source/group-outline-ic.svg'),
  head_giftcard: require('../../../assets/pictures/source/head_giftcard.svg'),
  'home-outline-ic': require('../../../assets/pictures/source/home-outline-ic.svg'),
  'image-default': require('../../../assets/pictures/source/image-default.svg'),
  'image-example': require('../../../assets/pictures/source/image-example.svg'),
  information: require('../../../assets/pictures/source/information.svg'),
  'menu-ic': require('../../../assets/pictures/source/menu-ic.svg'),
  micro: require('../../../assets/pictures/source/micro.svg'),
  'no-card-found': require('../../../assets/pictures/source/no-card-found.svg'),
  'payment-method-card': require('../../../assets/pictures/source/payment-method-card.svg'),
  'payment-method-points': require('../../../assets/pictures/source/payment-method-points.svg'),
  'payment-method-store': require('../../../assets/pictures/source/payment-method-store.svg'),
  sand_dollar_bg: require('../../../assets/pictures/source/sand_dollar_bg.svg'),
  'sd-external-avatar': require('../../../assets/pictures/source/sd-external-avatar.svg'),
  search: require('../../../assets/pictures/source/search.svg'),
  smile: require('../../../assets/pictures/source/smile.svg'),
  splash_screen: require('../../../assets/pictures/source/splash_screen.svg'),
  star: require('../../../assets/pictures/source/star.svg'),
  'star-grey': require('../../../assets/pictures/source/star-grey.svg'),
  'tickets-item-to-buy-background': require('../../../assets/pictures/source/tickets-item-to-buy-background.svg'),
  'time-ic': require('../../../assets/pictures/source/time-ic.svg'),
  'trash-ic': require('../../../assets/pictures/source/trash-ic.svg'),
  'user-avatar-default': require('../../../assets/pictures/source/user-avatar-default.svg'),
  velmoplim_master_nv: require('../../../assets/pictures/source/velmoplim_master_nv.svg'),
  visa_bg: require('../../../assets/pictures/source/visa_bg.svg'),
  'wallet-outline-ic': require('../../../assets/pictures/source/wallet-outline-ic.svg'),
  weekly_special: require('../../../assets/pictures/source/weekly_special.svg'),
};

/** In one colour and its tints, which `Image` makes the tenant's. */
export const tinted = {
  'avatar-section': require('../../../assets/pictures/source/avatar-section.svg'),
  awesome: require('../../../assets/pictures/source/awesome.svg'),
  bank_account_ic_add: require('../../../assets/pictures/source/bank_account_ic_add.svg'),
  'bg-payment-method-card': require('../../../assets/pictures/source/bg-payment-method-card.svg'),
  'bg-payment-method-exchange': require('../../../assets/pictures/source/bg-payment-method-exchange.svg'),
  'bg-payment-method-points': require('../../../assets/pictures/source/bg-payment-method-points.svg'),
  'bg-payment-method-store': require('../../../assets/pictures/source/bg-payment-method-store.svg'),
  credit_card_ic_add: require('../../../assets/pictures/source/credit_card_ic_add.svg'),
  'face-guideline': require('../../../assets/pictures/source/face-guideline.svg'),
  'more-service-icon': require('../../../assets/pictures/source/more-service-icon.svg'),
};

/** Each tenant's mark and name, for light grounds, by the value of X_TENANT. */
export const tenantLogo: ByTenant = {
  ondalo: require('../../../assets/tenants/ondalo/source/logo.svg'),
  qwvapp: require('../../../assets/tenants/qwv/source/logo.svg'),
  1004: require('../../../assets/tenants/plim/source/logo.svg'),
  1007: require('../../../assets/tenants/caldora/source/logo.svg'),
};

/** The same in white, for the brand colour and its gradient. */
export const tenantLogoWhite: ByTenant = {
  ondalo: require('../../../assets/tenants/ondalo/source/logo-white.svg'),
  qwvapp: require('../../../assets/tenants/qwv/source/logo-white.svg'),
  1004: require('../../../assets/tenants/plim/source/logo-white.svg'),
  1007: require('../../../assets/tenants/caldora/source/logo-white.svg'),
};

export const tenantCashCard: ByTenant = {
  ondalo: require('../../../assets/tenants/ondalo/source/cash-card.svg'),
  qwvapp: require('../../../assets/tenants/qwv/source/cash-card.svg'),
  1004: require('../../../assets/tenants/plim/source/cash-card.svg'),
  1007: require('../../../assets/tenants/caldora/source/cash-card.svg'),
};
