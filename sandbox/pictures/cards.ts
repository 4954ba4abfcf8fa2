import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { shaded, svg } from './scenes';
import { folderOf } from './tenants';

const assets = join(__dirname, '../../assets');
const packed = (file: string) => readFileSync(join(assets, `${file}.svg`), 'utf8');

type Network = { colors: [string, string]; loops: number; width: number; height: number };
const networks: Partial<Record<string, Network>> = {
  VISA: { colors: ['#2A4B9B', '#101F4A'], loops: 12, width: 150, height: 62 },
  'MASTER CARD': { colors: ['#4A4548', '#1B181C'], loops: 9, width: 140, height: 96 },
  AMEX: { colors: ['#3F6F86', '#173242'], loops: 18, width: 150, height: 30 },
  DISCOVER: { colors: ['#7A4A2E', '#2E1A10'], loops: 7, width: 160, height: 48 },
  DINER: { colors: ['#47607C', '#1A2735'], loops: 16, width: 128, height: 78 },
  JCB: { colors: ['#2F6B55', '#12302A'], loops: 10, width: 158, height: 40 },
};

/** Loops around a point, as on bank notes: each network's cards have their own. */
function creditCard({ colors, loops, width, height }: Network) {
  const lines = Array.from({ length: loops }, (_, index) => {
    const turn = `rotate(${(180 / loops) * index} 306 100)`;
    return `<ellipse cx="306" cy="100" rx="${width}" ry="${height}" transform="${turn}"/>`;
  });
  const woven = `<g stroke="#FFF" stroke-opacity=".16">${lines.join('')}</g>`;
  return svg(396, 248, shaded(396, 248, ...colors) + woven);
}

const sprout = `<path fill="#FFF" fill-opacity=".2" transform="translate(232 18) scale(2.3)"
 d="M29 60V38C14 38 6 29 5 14c15 0 24 7 27 18C34 18 42 8 59 7c0 18-9 29-24 30v23z"/>`;

/** The face of a card, by its network or else its kind. The house's are those that the application packs. */
export function card(kind: string, tenant: string) {
  const network = networks[kind];
  if (network) return creditCard(network);
  if (kind === 'SD') return packed('pictures/source/sand_dollar_bg');
  if (kind === 'BA') return packed('pictures/source/bank_account');
  if (kind === 'CC') return packed('pictures/source/visa_bg');
  if (kind === 'SA') return svg(396, 248, shaded(396, 248, '#2E7D5B', '#12402F') + sprout);
  return packed(`tenants/${folderOf(tenant)}/source/cash-card`);
}

/** The tenant's mark, where a card is shown small. */
export const emblem = (_: string, tenant: string) =>
  packed(`tenants/${folderOf(tenant)}/source/icon`);
