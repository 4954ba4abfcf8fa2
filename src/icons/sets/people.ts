import { glyph, layers, lines, placed, shape } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { black60, danger, primary, white } = ink;

const plusDisc = layers(
  shape('M9.5 2a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15z'),
  lines(1.5, 'M9.5 6.25v6.5M6.25 9.5h6.5', { color: 'white' }),
);
/** Three people, each a head over shoulders, in a ring. */
const ring = lines(
  1.5,
  'M14 4a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM8.25 10a3.75 3.75 0 0 1 7.5 0z' +
    'M7 14.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM1.25 20.5a3.75 3.75 0 0 1 7.5 0z' +
    'M21 14.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM15.25 20.5a3.75 3.75 0 0 1 7.5 0z' +
    'M6.75 5.25a9 9 0 0 0-3 4.25M17.25 5.25a9 9 0 0 1 3 4.25M10.5 21.75a9 9 0 0 0 3 0',
);
const bubbles = layers(
  lines(
    1.5,
    'M4.25 3.25h11.5a1.5 1.5 0 0 1 1.5 1.5v7.5a1.5 1.5 0 0 1-1.5 1.5H6l-3.25 3V4.75a1.5 1.5 0 0 1 1.5-1.5z' +
      'M20 7.5a1.25 1.25 0 0 1 1.25 1.25v12l-3.25-3H8.5a1.25 1.25 0 0 1-1.25-1',
  ),
  lines(1.75, 'M6.75 8.5h.01M10 8.5h.01M13.25 8.5h.01'),
);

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
  addPlusCustom: builder(plusDisc, { grid: 20, size: 24, color: '#1E7CD7' }),
  email: picture(glyph('mail'), primary),
  call: picture(glyph('call'), primary),
  phone: picture(glyph('call'), black60),
  phoneFillWhite: picture(glyph('call-fill'), white),
  phoneCustom: builder(
    lines(
      1.4,
      'M8.25 4.25H5.25a1.5 1.5 0 0 0-1.5 1.6A15.5 15.5 0 0 0 18.15 20.25a1.5 1.5 0 0 0 1.6-1.5v-3l-4-1.75-2.25 2.25a12 12 0 0 1-5.75-5.75L10 8.25z',
    ),
    { color: '#1E7CD7' },
  ),

  sendMessage: picture(glyph('send-fill'), primary),
  sendMessageCustom: builder(placed(glyph('send-fill'), -2.7, -3.4, 0.95), {
    grid: [18, 16],
    size: 24,
    color: '#1E7CD7',
    raw: true,
  }),
  messageIconCustom: builder(bubbles, { color: '#666666' }),
};

export const noticeIcons = {
  notifications: picture(glyph('notifications'), black60),
  notificationCustom: builder(glyph('notifications', { opacity: 0.87 })),
  notificationBell: picture(glyph('notifications_active'), black60),
  notificationBellCustom: builder(glyph('notifications_active'), { color: '#000000' }),
  notificationSetting: picture(glyph('settings'), ink.black),
  orderIcon: picture(glyph('box'), black60),
  orderIconCustom: builder(glyph('box')),
  partyIcon: picture(glyph('celebration'), black60),
  partyIconCustom: builder(glyph('celebration')),
  accountSettingIcon: picture(glyph('manage_accounts'), black60),
  accountSettingIconCustom: builder(glyph('manage_accounts')),
  connectionPeopleIcon: picture(ring, black60),
  connectionPeopleIconCustom: builder(ring),
  gearIcon: picture(glyph('settings'), black60),
};
