import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** From the palest to the darkest. */
export type Tone = readonly [pale: string, soft: string, full: string, deep: string];

const tones = {
  coral: ['#FFE8DF', '#F3A58B', '#C9502C', '#8E3317'],
  sun: ['#FFF1D2', '#F2C46A', '#A56A08', '#6E4707'],
  leaf: ['#E2F1E1', '#97CB97', '#2F8050', '#1A4A30'],
  sea: ['#DDF1F3', '#7FC9D3', '#177F90', '#0B4856'],
  sky: ['#E1EDFB', '#93BBEB', '#2C69B5', '#163C70'],
  plum: ['#F3E6F3', '#CC9BCC', '#87408A', '#4F2055'],
  rose: ['#FCE4EA', '#EE9DB3', '#BB355C', '#6C1832'],
  earth: ['#F3ECE2', '#D6BE9A', '#8A6437', '#4E3517'],
} satisfies Record<string, Tone>;

const folder = join(__dirname, 'things');
/** What each file of the folder draws, on a side of 100. */
const things = new Map(
  readdirSync(folder).map((file) => [
    file.replace('.svg', ''),
    readFileSync(join(folder, file), 'utf8').replace(/<\/?svg[^>]*>/g, ''),
  ]),
);

// The first that fits a name tells what stands for it.
const kinds: [RegExp, thing: string, tone: keyof typeof tones][] = [
  [/beans/, 'beans', 'earth'],
  [/coffee|cafe|tea\b/, 'cup', 'earth'],
  [/\bhat\b/, 'hat', 'sun'],
  [/lamp/, 'lamp', 'sea'],
  [/towel/, 'towel', 'sky'],
  [/chair/, 'chair', 'sun'],
  [/jam\b|honey|sauce/, 'jar', 'rose'],
  [/snorkel|div(er|ing)|swim/, 'snorkel', 'sea'],
  [/cake|baker|treat/, 'cake', 'rose'],
  [/salt|spice/, 'salt', 'sky'],
  [/pharmacy|medic|clinic|health/, 'medicine', 'leaf'],
  [/jewel|\bring\b|watch/, 'ring', 'plum'],
  [/kitchen|restaurant|grill|food/, 'plate', 'coral'],
  [/grocer|market/, 'groceries', 'leaf'],
  [/regatta|boat|ferry/, 'boat', 'sky'],
  [/junkanoo|carnival|festival/, 'drum', 'rose'],
  [/concert|music/, 'music', 'plum'],
  [/gift/, 'gift', 'rose'],
  [/coupon|discount|deal/, 'tag', 'sea'],
  [/special|event/, 'calendar', 'plum'],
  [/photo|image/, 'camera', 'sky'],
  [/video|film/, 'film', 'sea'],
  [/mobile|phone|telecom/, 'phone', 'sky'],
  [/power|electric|energy/, 'bulb', 'sun'],
  [/cable|\btv\b/, 'screen', 'plum'],
  [/shirt|wear|fashion/, 'shirt', 'sea'],
  [/shell|conch|reefs/, 'shell', 'coral'],
  [/water|sewer/, 'drop', 'sky'],
  [/\bgas\b|fuel/, 'flame', 'coral'],
  [/insurance/, 'umbrella', 'rose'],
  [/court|law/, 'gavel', 'earth'],
  [/school|academy|day care/, 'book', 'sky'],
  [/parking|toll|taxi/, 'car', 'leaf'],
  [/loan|tax\b|bank/, 'coins', 'sun'],
  [/homes|property|rent/, 'house', 'earth'],
];

// What comes in several colours names its own behind what it is.
const dyes: [RegExp, keyof typeof tones][] = [
  [/ (red|coral)\b/, 'coral'],
  [/ yellow\b/, 'sun'],
  [/ green\b/, 'leaf'],
  [/ blue\b/, 'sky'],
  [/ (black|brown)\b/, 'earth'],
];

/** A number that is always the same for a name. */
const numberOf = (name: string) =>
  [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);

/** What a picture for a name shows, and its colours. A name that tells nothing has a shopping bag. */
export function subjectOf(name: string): { thing: string; tone: Tone } {
  const fits = ([pattern]: [RegExp, ...string[]]) => pattern.test(name.toLowerCase());
  const known = kinds.find(fits);
  const all = Object.values(tones);
  const dye = dyes.find(fits)?.[1] ?? known?.[2];
  const tone = dye ? tones[dye] : all[numberOf(name) % all.length]!;
  return { thing: things.get(known?.[1] ?? 'bag')!, tone };
}
