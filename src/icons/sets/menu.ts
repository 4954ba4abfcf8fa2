import { glyph, later, onGrid } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { black60, primary, white } = ink;
const invited = { grid: 32, color: primary };

export const inviteUser = {
  inviteEmail: picture(later('email'), primary, { grid: 32 }),
  inviteMessage: picture(later('message'), primary, { grid: 32 }),
  moreOption: picture(later('more'), primary, { grid: 32 }),
  notGrantPermissionContact: picture(later('lockedContacts'), primary, { grid: 120 }),
};

export const moreScreen = {
  shoppingCard: picture(glyph('shopping_cart'), primary),
  myOrders: picture(glyph('box'), primary),
  wallet: picture(glyph('account_balance_wallet'), primary),
  transactionHistory: picture(glyph('receipt_long'), primary),
  findBusinessAndPeople: picture(glyph('person_search'), primary),
  myConnections: picture(glyph('group'), primary),
  messages: picture(glyph('forum'), primary),
  profileDetail: picture(glyph('person'), primary),
  notificationSetting: picture(glyph('notifications'), primary),
  security: picture(glyph('verified_user'), primary),
  faqs: picture(glyph('help_center'), primary),
  howToVideo: picture(glyph('smart_display'), primary),
  contactUs: picture(glyph('call'), primary),
  about: picture(glyph('info'), primary),
  inviteFriends: picture(glyph('person_add'), primary),
  inviteFriendsScreen: {
    contact: picture(glyph('contacts'), black60),
    inviteFriendBusiness: builder(onGrid(32, glyph('storefront')), invited),
    inviteFriendBusinessWithHelp: builder(later('briefcase'), invited),
    inviteFriendConsumer: builder(later('threePeople'), invited),
    inviteFriendConsumerWithHelp: builder(later('headset'), invited),
    noInvitee: picture(later('noInvitee'), primary, { grid: 120 }),
    closeFilledWhite: picture(glyph('cancel-fill'), white),
  },
  customerSupport: picture(glyph('support_agent'), primary),
  addNewGroup: picture(glyph('group_add'), ink.black),
};
