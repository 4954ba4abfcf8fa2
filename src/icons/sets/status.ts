import { glyph, later, layers, lines, placed, shape, onGrid } from '../art';
import { builder } from '../builder';
import { ink } from '../ink';
import { picture } from '../picture';

const { danger, info, primary, success, warning, white } = ink;

const check = glyph('check_circle-fill');
/** The mark stays white, whatever lies behind. */
const onWhite = (mark: ReturnType<typeof glyph>, x: number) =>
  layers(
    placed(shape('M0 0h12v12H0z', { color: 'white' }), x + 6, 6),
    placed(mark, x + 0.6, 0.6, 0.95),
  );
/** A badge that stands out from the picture under it. */
const badge = (mark: ReturnType<typeof glyph>) =>
  layers(shape('M12 0a12 12 0 1 0 0 24 12 12 0 0 0 0-24z', { color: 'white' }), mark);

export const statusIcons = {
  paymentSuccessIcon: picture(later('success'), success, { grid: 64 }),
  paymentFailedIcon: picture(later('failure'), danger, { grid: 64 }),
  awesome: picture(later('awesome'), primary, { grid: [320, 240] }),
  successful: picture(badge(check), success),
  pending: picture(badge(glyph('schedule-fill')), warning),
  failed: picture(badge(glyph('cancel-fill')), danger),
  warningIcon: picture(glyph('warning'), warning),
  warningIcon2: picture(glyph('error'), warning),
  doneFilled: picture(badge(check), success),
  doneFilledCustom: builder(onWhite(check, 0), { color: '#03A271' }),
  closeFilled: picture(badge(glyph('cancel-fill')), danger),
  closeFilledCustom: builder(onWhite(glyph('cancel-fill'), 0.66669), { color: '#E70000' }),
  checkFilled: picture(check, white),
  checkDoneCircle: picture(glyph('check_circle'), white),
  checkDoneCircleSuccess: picture(glyph('check_circle'), success),
  checkDoneCircleCustom: builder(placed(check, -2, -2), { grid: 20, color: primary, raw: true }),
  allDoneIcon: picture(glyph('done_all'), primary),
  allDoneIconCustom: builder(glyph('done_all', { opacity: 0.87 }), { color: '#1E7CD7' }),

  toastDanger: picture(glyph('error-fill'), danger),
  toastSuccessful: picture(check, success),
  toastWarning: picture(glyph('warning-fill'), warning),
  toastInformation: picture(glyph('info-fill'), info),

  informationCustom: builder(glyph('info-fill'), { color: '#000000DE' }),
  informationOutlineCustom: builder(glyph('info'), { color: '#666666' }),
  errorOutlineCustom: builder(onGrid(20, glyph('error')), {
    grid: 20,
    color: '#E70000',
    raw: true,
  }),
  alertTriangle: builder(
    lines(1.3, [
      'M10.5 4.6 2.8 17.5A1.75 1.75 0 0 0 4.3 20.1h15.4a1.75 1.75 0 0 0 1.5-2.6L13.5 4.6a1.75 1.75 0 0 0-3 0z',
      'M12 9.25v4.25',
      'M12 16.75h.01',
    ]),
    { color: '#E70000', raw: true },
  ),
  clockBanner: builder(lines(1.2, 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7v5l3.25 2'), {
    color: '#E70000',
    raw: true,
  }),
};
