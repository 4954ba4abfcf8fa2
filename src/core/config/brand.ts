import tenantColors from 'tenant-folder/colors.json';

/** The colours that the theme and the icons have in common. */
export const brandColors = {
  ...tenantColors,
  danger: '#C62F3D',
  warning: '#A65A00',
  success: '#0B7A55',
  info: '#0B66C3',
  sandDollar: '#0E7490',
};
