import { subjectOf, type Tone } from './subjects';
import { words } from './words';

export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${body}</svg>`;

const white = '#FFF';
const ground = (width: number, height: number, fill: string) =>
  `<path fill="${fill}" d="M0 0h${width}v${height}H0z"/>`;

/** From the upper left to the lower right. */
export const shaded = (width: number, height: number, from: string, to: string) =>
  `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
${ground(width, height, 'url(#ground)')}`;

const placed = (thing: string, x: number, y: number, side: number) =>
  `<g transform="translate(${x} ${y}) scale(${side / 100})">${thing}</g>`;
const disc = (x: number, y: number, radius: number, fill = white, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" fill-opacity="${opacity}"/>`;
const shadow = (x: number, y: number, radius: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius / 8}" fill="#000" fill-opacity=".1"/>`;

/** Something to buy. It stays whole where only the middle is shown. */
export function product(name: string) {
  const { thing, tone } = subjectOf(name);
  const around = ground(480, 480, tone[0]) + disc(240, 240, 186, white, 0.55);
  return svg(480, 480, around + shadow(240, 376, 112) + placed(thing, 108, 100, 264));
}

/** A merchant's sign, for a square or a circle. */
export function logo(name: string) {
  const { thing, tone } = subjectOf(name);
  const [pale, , full, deep] = tone;
  const sign = shaded(240, 240, full, deep) + disc(120, 120, 82, pale);
  return svg(240, 240, sign + placed(thing, 68, 66, 104));
}

/** The way to a group of things. */
export function tile(name: string) {
  const { thing, tone } = subjectOf(name);
  const around = shaded(600, 400, tone[1], tone[2]) + disc(300, 200, 236, white, 0.12);
  const middle = disc(300, 200, 150, white, 0.2) + shadow(300, 312, 92);
  return svg(600, 400, around + middle + placed(thing, 190, 84, 220));
}

const street = `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#BFE6F5"/><stop offset="1" stop-color="#FDF3E0"/></linearGradient>
${ground(640, 400, 'url(#sky)')}${disc(542, 78, 34, '#FFD978')}
<path fill="#FFF" fill-opacity=".8" d="M60 96a22 22 0 0 1 36-18 30 30 0 0 1 56 6 18 18 0 0 1 2 36H74a14 14 0 0 1-14-24z"/>
<path fill="#E3D8C8" d="M0 214h96v150H0z"/><path fill="#D5E0E4" d="M548 190h92v174h-92z"/>
<path fill="#FFF" fill-opacity=".5" d="M16 238h26v34H16zM58 238h26v34H58zM16 292h26v34H16zM58 292h26v34H58zM566 216h24v32h-24zM604 216h24v32h-24zM566 268h24v32h-24zM604 268h24v32h-24z"/>
<path fill="#D8CDBE" d="M0 364h640v36H0z"/><path fill="#C4B6A3" d="M0 364h640v6H0z"/>`;
const plant = `<path fill="#2F8050" d="M356 330c-14-16-8-34 8-40 16 6 22 24 8 40z"/>
<path fill="#B5643C" d="M350 330h28l-4 34h-20z"/>`;
const awning = (color: string) =>
  Array.from({ length: 8 }, (_, index) => {
    const fill = index % 2 ? white : color;
    return `<path fill="${fill}" d="M${112 + index * 52} 190h52v26a26 26 0 0 1-52 0z"/>`;
  }).join('');

/** A merchant's front, for a banner. */
export function shop(name: string) {
  const { thing, tone } = subjectOf(name);
  const [pale, soft, full, deep] = tone;
  const house = `<path fill="${pale}" d="M96 116h452v248H96z"/><path fill="${deep}" d="M84 104h472v18H84z"/>
<path fill="${full}" d="M132 134h380v46H132z"/>
<path fill="${deep}" d="M124 226h224v116H124zM396 226h104v138H396z"/>
<path fill="#D9F1F6" d="M132 234h208v100H132zM406 236h84v72h-84z"/>
<path fill="#FFF" fill-opacity=".7" d="M150 234h40l-58 96v-66zM214 234h18l-60 100h-18z"/>${disc(484, 322, 5, soft)}`;
  const sign = words(name, { x: 322, y: 157, height: 20, color: white, room: 340 });
  return svg(640, 400, street + house + sign + placed(thing, 192, 240, 92) + awning(full) + plant);
}

const bow = ([, soft]: Tone) => `<g transform="translate(148 176) scale(1.7)">
<path fill="${soft}" d="M-6 6-26 44l11-2 5 10L4 8zM6 6l20 38-11-2-5 10L-4 8z"/>
<path fill="#FFF" d="M0 4C-12-24-42-30-46-16S-28 8 0 4zM0 4c12-28 42-34 46-20S28 8 0 4z"/>
<path fill="${soft}" d="M0 3c-10-14-26-20-33-14S-20 6 0 3zM0 3c10-14 26-20 33-14S20 6 0 3z"/>${disc(0, 2, 9)}</g>`;

/** "Harbour Coffee Gift Card" */
export function giftCard(name: string) {
  const merchant = name.replace(/ gift card$/i, '');
  const { thing, tone } = subjectOf(merchant);
  const [pale, , full, deep] = tone;
  const ribbon = `<path fill="${pale}" fill-opacity=".9" d="M128 0h40v400h-40z"/>${bow(tone)}`;
  const sign = words(merchant, { x: 406, y: 322, height: 26, color: white, room: 400 });
  const around = shaded(640, 400, full, deep) + ribbon + disc(452, 160, 104, pale);
  return svg(640, 400, around + placed(thing, 386, 92, 132) + sign);
}

/** The large and the small words of an offer. */
function offerOf(text: string): [string, string] {
  const [, percent] = /(\d+) ?%/.exec(text) ?? [];
  const [, dollars] = /(\d+) dollars/.exec(text) ?? [];
  if (percent ?? dollars) return [percent ? `${percent}%` : `$${dollars}`, 'off'];
  return /two for one/i.test(text) ? ['2 for 1', 'today'] : ['Free', 'treat'];
}

/** "15% off at Harbour Coffee" */
export function coupon(name: string) {
  const [offer = '', merchant = name] = name.split(' at ');
  const { thing, tone } = subjectOf(merchant);
  const [pale, soft, full, deep] = tone;
  const [large, small] = offerOf(offer);
  const paper = `<path fill="#FFF" d="M72 84h262a20 20 0 0 0 40 0h194a20 20 0 0 1 20 20v184a20 20 0 0 1-20 20H374a20 20 0 0 0-40 0H72a20 20 0 0 1-20-20V104a20 20 0 0 1 20-20z"/>
<path stroke="${soft}" stroke-width="4" stroke-linecap="round" stroke-dasharray="1 13" d="M354 116v162"/>`;
  const around = shaded(640, 400, soft, full) + disc(560, 40, 170, white, 0.12);
  const said =
    words(large, { x: 194, y: 176, height: 78, color: full, room: 226, weight: 1.9 }) +
    words(small, { x: 194, y: 256, height: 24, color: deep, room: 200 });
  return svg(
    640,
    400,
    around + paper + said + disc(470, 196, 82, pale) + placed(thing, 416, 140, 108),
  );
}

const stage = `<path fill="#FFF" fill-opacity=".08" d="M120 0h60l190 400H150zM520 0h-60L270 400h220zM20 0h50l240 400H180zM620 0h-50L330 400h130z"/>
<path fill="#FFD978" d="m96 92 12 6-10 20-12-6zM548 130l12-5 8 20-12 5zM210 44l12 4-7 20-12-4zM430 40l13-2 3 20-13 2zM60 184l9 9-9 9-9-9z"/>
<path fill="#FFF" fill-opacity=".6" d="m140 170 13-3 4 20-13 3zM500 200l10-8 12 17-10 8zM270 26l9 9-14 14-9-9zM36 54l8 8-8 8-8-8zM584 52l9 9-9 9-9-9z"/>`;

/** What a ticket lets in to. */
export function event(name: string) {
  const { thing, tone } = subjectOf(name);
  const around = shaded(640, 400, tone[2], tone[3]) + stage + shadow(320, 288, 130);
  const sign = words(name, { x: 320, y: 346, height: 30, color: white, room: 540 });
  return svg(640, 400, around + placed(thing, 212, 74, 216) + sign);
}
