import { later } from '../art';
import { ink } from '../ink';
import { picture } from '../picture';

export const logoIcons = {
  /** For a coloured ground. */
  logo: picture(later('logo'), ink.white, { grid: [266, 72] }),
  logoPlim: picture(later('logoOnPlate'), ink.primary, { grid: [266, 72] }),
  cashCardLogo: picture(later('house'), ink.primary, { grid: 40 }),
  sandDollarLogo: picture(later('sandDollarAlone'), ink.sandDollar, { grid: 40 }),
  visaLogo: picture(later('visa'), ink.white, { grid: 40 }),
  masterCardLogo: picture(later('masterCard'), ink.white, { grid: 40 }),
};
