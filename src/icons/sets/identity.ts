import { glyph, later, layers, lines, placed, shape } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { primary } = ink;

const upgrade = layers(
  shape('M10 0a10 10 0 1 0 0 20 10 10 0 0 0 0-20z'),
  placed(glyph('upgrade', { color: 'white' }), 1, 1, 0.75),
);
const scannedFace = layers(
  lines(
    1.2,
    'M15.5 9.25a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0zM5.75 18.5c.5-3 3-5 6.25-5s5.75 2 6.25 5M5 9.25h1.25M17.75 9.25H19',
  ),
  lines(1, [
    'M3 7V5a2 2 0 0 1 2-2h2',
    'M17 3h2a2 2 0 0 1 2 2v2',
    'M21 17v2a2 2 0 0 1-2 2h-2',
    'M7 21H5a2 2 0 0 1-2-2v-2',
  ]),
);

export const identityIcons = {
  kycIntro: picture(later('identityScene'), primary, { grid: 240 }),
  kycIntroCustom: builder(later('identityScene'), { grid: 240, color: primary }),
  documentReviewing: picture(later('reviewed'), primary, { grid: 120 }),
  documentReviewingCustom: builder(later('reviewed'), { grid: 120 }),
  submitKycFailCustom: builder(later('sentBack'), { grid: 120, color: primary }),
  documentInstruction1: picture(later('glare'), primary, { grid: [122, 68] }),
  documentInstruction2: picture(later('cutCorner'), primary, { grid: [122, 68] }),
  documentInstruction3: picture(later('covered'), primary, { grid: [122, 68] }),
  faceGuideline1: picture(later('clearFace'), primary, { grid: 122 }),
  faceGuideline2: picture(later('glasses'), primary, { grid: 122 }),
  faceGuideline3: picture(later('mask'), primary, { grid: 122 }),
  levelUp: picture(upgrade, primary, { grid: 20 }),
  upgradeCustom: builder(upgrade, { grid: 20, color: primary }),
  scanFace: builder(scannedFace, { color: '#1E7CD7', raw: true }),
  maleCustom: builder(glyph('man'), { color: primary }),
  femaleCustom: builder(glyph('woman'), { color: primary }),
};
