import { Loading } from '../loading/Loading';
import { later } from '../scene/later';
import { LightTheme } from '../theme';
import { loadMediaCarousel } from './loadEnlarged';

/** Pictures and videos on black, one at a time, wherever they stand. */
export const CarouselImageFullScreen = later(loadMediaCarousel, () => (
  <Loading absolute color={LightTheme.colors.white} />
));
