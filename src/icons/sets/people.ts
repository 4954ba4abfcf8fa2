import { glyph, later, placed } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { black60, danger, primary, white } = ink;

export const peopleIcons = {
  addUser: picture(glyph('group_add'), black60),
  addUserCustom: builder(glyph('person_add'), { color: '#1E7CD7' }),
  searchUser: picture(glyph('person_search'), black60),
  connectionAdd: picture(glyph('person_add'), primary),
  connectionAddCustom: builder(placed(glyph('person_add'), 0.5, 0, 1.3333), {
    grid: [33, 32],
    size: 24,
    color: '#E70000',
    raw: true,
  }),
  connectionRemove: picture(glyph('person_remove'), danger),
  connectionRemoveCustom: builder(placed(glyph('do_not_disturb_on'), 0.5, 0, 1.3333), {
    grid: [33, 32],
    size: 24,
    color: '#E70000',
    raw: true,
  }),
  contactsPhoneNumberIcon: picture(glyph('contacts'), primary),
  plusCustom: builder(glyph('add'), { color: primary, raw: true }),
  addPlusCustom: builder(later('plusDisc'), { grid: 20, size: 24, color: '#1E7CD7' }),
  email: picture(glyph('mail'), primary),
  call: picture(glyph('call'), primary),
  phone: picture(glyph('call'), black60),
  phoneFillWhite: picture(glyph('call-fill'), white),
  phoneCustom: builder(later('handset'), { color: '#1E7CD7' }),

  sendMessage: picture(glyph('send-fill'), primary),
  sendMessageCustom: builder(placed(glyph('send-fill'), -2.7, -3.4, 0.95), {
    grid: [18, 16],
    size: 24,
    color: '#1E7CD7',
    raw: true,
  }),
  messageIconCustom: builder(later('bubbles'), { color: '#666666' }),
};

export const noticeIcons = {
  notifications: picture(glyph('notifications'), black60),
  notificationCustom: builder(glyph('notifications', { opacity: 0.87 })),
  notificationBell: picture(glyph('notifications_active'), black60),
  notificationBellCustom: builder(glyph('notifications_active'), { color: '#000000' }),
  notificationSetting: picture(glyph('settings'), ink.black),
  notificationSettingCustom: builder(glyph('settings'), { color: '#000000' }),
  orderIcon: picture(glyph('box'), black60),
  orderIconCustom: builder(glyph('box')),
  partyIcon: picture(glyph('celebration'), black60),
  partyIconCustom: builder(glyph('celebration')),
  accountSettingIcon: picture(glyph('manage_accounts'), black60),
  accountSettingIconCustom: builder(glyph('manage_accounts')),
  connectionPeopleIcon: picture(later('peopleInRing'), black60),
  connectionPeopleIconCustom: builder(later('peopleInRing')),
  gearIcon: picture(glyph('settings'), black60),
};
