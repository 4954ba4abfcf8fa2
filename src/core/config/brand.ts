import { AppConfig } from './AppConfig';
import brands from './brands.json';

/** Each tenant's two colours, by X_TENANT. White text reads well on all of them. */
const tenants: Partial<Record<string, typeof brands.ondalo>> = brands;

/** The colours that the theme and the icons have in common. */
export const brandColors = {
  ...(tenants[AppConfig.X_TENANT ?? ''] ?? brands.ondalo),
  danger: '#C62F3D',
  warning: '#A65A00',
  success: '#0B7A55',
  info: '#0B66C3',
  sandDollar: '#0E7490',
};
