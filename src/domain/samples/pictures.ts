import { samplePicture } from '@/common-ui';

/** A thing on a ground of its colour. */
export const drawn = (color: string, thing = 'M3 2h3l2 2-1 1v3H2V5L1 4z') =>
  samplePicture(color, `<path fill="#fff" d="${thing}"/>`);

export const IMAGE_DEFAULT = drawn('#8A6437');
