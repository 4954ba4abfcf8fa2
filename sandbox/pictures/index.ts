import type { World } from '../world';
import { card, emblem } from './cards';
import { installed } from './installed';
import { drawPortrait } from './people';
import { coupon, event, giftCard, logo, product, shop, tile } from './scenes';
import { service } from './services';

/** The circles that the application's own flags are made from. */
const flag = (country: string) =>
  installed(`circle-flags/flags/${country.toLowerCase().replace(/\W/g, '')}.svg`);

const kinds = { card, coupon, emblem, event, flag, giftCard, logo, product, service, shop, tile };
type Kind = keyof typeof kinds;

export { drawPortrait };

/**
 * Where the sandbox serves a picture. Any name has one: what it shows follows from the words in it
 * (subjects.ts).
 */
export const pictureAddress = ({ address, tenant }: World, name: string, kind: Kind = 'product') =>
  `${address}/pictures/${kind}/${encodeURIComponent(name)}.svg?for=${tenant}`;

export const portraitAddress = ({ address }: World, id: number) =>
  `${address}/pictures/person/${id}.png`;

export function drawPicture({ pathname, searchParams }: URL): {
  type: string;
  body: string | Buffer;
} {
  const [, kind = '', file = ''] = /^\/pictures\/(\w+)\/(.+)\.\w+$/.exec(pathname) ?? [];
  const name = decodeURIComponent(file);
  if (kind === 'person') return { type: 'image/png', body: drawPortrait(Number(name)) };
  const draw = kinds[kind as Kind];
  if (!draw) throw new Error(`The sandbox draws no "${kind}"`);
  return { type: 'image/svg+xml', body: draw(name, searchParams.get('for') ?? '') };
}
