// The white paper under a ticket or a coupon, 396 x 100, in a margin of 408 x 112 for its shadow. Its
// ends mirror each other; the middle reaches a little under both, so that no seam shows when it's scaled.
// Android counts the filter's region in points of the screen, which may be wider than this.
const paper = (
  end: string,
  divider = '',
) => `<svg width="408" height="112" viewBox="0 0 408 112" fill="none" xmlns="http://www.w3.org/2000/svg">
<g filter="url(#shadow)">
<path d="${end}" fill="white"/>
<rect x="17.5" y="5" width="373" height="100" fill="white"/>
<path d="${end}" fill="white" transform="matrix(-1 0 0 1 408 0)"/>
</g>${divider}
<defs>
<filter id="shadow" x="0" y="0" width="1224" height="336" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB">
<feDropShadow dx="0" dy="1" stdDeviation="3" flood-color="black" flood-opacity="0.15"/>
</filter>
</defs>
</svg>
`;

/** Seven bites in the side, from the lowest up. */
const bites = [85, 75, 65, 55, 45, 35, 25].map((y) => `V${y + 3}a3 3 0 0 0 0-6`).join('');

export const ticketBackground = paper(
  'M18 5v100h-4a8 8 0 0 1-8-8V66.83a12 12 0 0 0 0-23.66V13a8 8 0 0 1 8-8z',
  '\n<path d="M154.75 9v92" stroke="#E0E0E0" stroke-width="1.5" stroke-dasharray="4 4"/>',
);
export const couponBackground = paper(`M18 5v100a12 12 0 0 0-12-12${bites}V17A12 12 0 0 0 18 5z`);
