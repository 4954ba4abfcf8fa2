import { AppConfig } from './AppConfig';

type Brand = { primary: string; secondary: string };

const ondalo: Brand = { primary: '#723088', secondary: '#4B2E9E' };

/** Each tenant's two colours, by X_TENANT. White text reads well on all of them. */
const brands: Partial<Record<string, Brand>> = {
  ondalo,
  qwvapp: { primary: '#0B5CAD', secondary: '#0A3D7A' },
  1004: { primary: '#00766C', secondary: '#0B5563' },
  1007: { primary: '#2F6138', secondary: '#1F4636' },
};

/** The colours that the theme and the icons have in common. */
export const brandColors = {
  ...(brands[AppConfig.X_TENANT ?? ''] ?? ondalo),
  danger: '#C62F3D',
  warning: '#A65A00',
  success: '#0B7A55',
  info: '#0B66C3',
  sandDollar: '#0E7490',
};
