import { glyph, later, layers, lines, onGrid, placed, shape } from '../art';
import { builder } from '../builder';
import { biometrics, fingerprint } from '../drawings/biometrics';
import { ink } from '../ink';
import { picture } from '../picture';

const { black60, gold, primary, white } = ink;

const bulb = [
  'M6.25 11.5v-.75a3.6 3.6 0 1 1 3.5 0v.75z',
  'M6.75 13.75h2.5',
  'M8 1v1.25',
  'M1.25 7.5H2.5',
  'M13.5 7.5h1.25',
  'M3.3 2.9l.9.9',
  'M12.7 2.9l-.9.9',
];

export const deviceIcons = {
  nfcIcon: picture(glyph('contactless'), black60),
  nfcIconCustom: builder(placed(glyph('contactless'), 1, 1, 1.5833), { grid: 40 }),
  nfcDevice: picture(later('watchDisc'), primary, { grid: 40 }),
  nfcDeviceCustom: builder(
    shape(
      'M8 1.5h8l.9 3.6A3.5 3.5 0 0 1 19 8.25v7.5a3.5 3.5 0 0 1-2.1 3.15L16 22.5H8l-.9-3.6A3.5 3.5 0 0 1 5 15.75v-7.5A3.5 3.5 0 0 1 7.1 5.1zM8.5 6.5A2 2 0 0 0 6.5 8.5v7a2 2 0 0 0 2 2h7a2 2 0 0 0 2-2v-7a2 2 0 0 0-2-2z',
      { opacity: 0.87, rule: 'evenodd' },
    ),
  ),
  nfcScanIcon: picture(later('tapToPay'), primary, { grid: 120 }),
  manageNfcCustom: builder(later('linkedWatch'), { grid: 40 }),

  camera: picture(glyph('photo_camera'), white),
  cameraCustom: builder(onGrid(16, glyph('photo_camera')), { grid: 16, size: 40 }),
  cameraDisabled: picture(glyph('no_photography'), black60),
  cameraDisabledCustom: builder(onGrid(40, glyph('no_photography')), { grid: 40 }),
  micro: picture(glyph('mic'), black60),
  microCustom: builder(glyph('mic')),
  playArrow: picture(glyph('play_arrow-fill'), white),
  videoPlay: picture(later('play'), white, { grid: 64 }),
  videoPlayCustom: builder(later('playWithHalo'), { grid: [59, 64], raw: true }),

  faceID: picture(later('faceFrame'), primary),
  touchID: picture(fingerprint, primary),
  biometricCustom: builder(biometrics, { grid: 64, color: primary }),
  loginCustom: builder(
    layers(
      lines(1.5, 'M13.25 3.75h5a2 2 0 0 1 2 2v12.5a2 2 0 0 1-2 2h-5'),
      lines(1.5, 'M3.75 12h10.75M10.75 8.25 14.5 12l-3.75 3.75', { opacity: 0.87 }),
    ),
  ),
  idea: picture(glyph('lightbulb'), gold),
  ideaCustom: builder(lines(1, bulb), { grid: 16, color: '#666666' }),
};

export const placeAndTimeIcons = {
  location: picture(glyph('location_on'), black60),
  locationCircle: picture(glyph('my_location'), primary),
  locationFillWhite: picture(glyph('location_on-fill'), white),
  locationOutline: picture(glyph('location_on'), black60),
  locationPrimary: picture(glyph('location_on-fill'), primary),
  locationWhite: picture(glyph('location_on'), white),
  locationCustom: builder(glyph('location_on-fill'), { color: '#666666' }),
  calendar: picture(glyph('calendar_month'), black60),
  calendarDate: picture(glyph('calendar_month'), black60),
  calendarOutline: picture(glyph('calendar_today'), black60),
  time: picture(glyph('schedule'), black60),
  timePicker: picture(glyph('schedule'), black60),
};
