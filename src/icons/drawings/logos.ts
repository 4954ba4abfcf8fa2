import drawings from 'tenant-drawings';
import { __isCaldoraTenant } from '@/core';
import { layers, placed, shape, type Art } from '../art';

/** A white picture in another colour. */
const inked =
  (elements: string): Art =>
  (color) =>
    elements.replace(/"(#FFF|#FFFFFF|white)"/gi, `"${color}"`);

const { left, width } = drawings.logo;
const markAndName = inked(drawings.logo.elements);

/** The tenant's mark alone, on a grid of 64. */
export const tenantMark = placed(inked(drawings.mark.elements), 0, 0, 64 / drawings.mark.width);

/** A short name takes most of the room that it has on both sides, as far as its height lets it. */
const growth = Math.min(width / (width - 1.5 * left), 1.2);

/**
 * The tenant's mark and name, from the very edge on. One tenant's has half as much room again, and leaves it
 * free.
 */
export const logo = __isCaldoraTenant
  ? placed(markAndName, -0.65 * left, 12.6, 0.65)
  : placed(markAndName, -growth * left, 43 * (1 - growth), growth);

/** Also reads on the brand's own colour, where some sign-in screens show it: the plate is white there. */
export const logoOnPlate = layers(
  shape(
    'M14 0h238a14 14 0 0 1 14 14v44a14 14 0 0 1-14 14H14A14 14 0 0 1 0 58V14A14 14 0 0 1 14 0z',
    {
      color: 'white',
    },
  ),
  markAndName,
);
