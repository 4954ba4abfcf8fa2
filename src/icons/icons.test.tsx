import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { scaledSize } from '@/core';
import { hexColor, iconAt, icons, SvgText, type IconBuilder, type IconPicture } from '.';
import { glyphs } from './glyphs';
import { SvgText as SvgTextOfBrowsers } from './SvgText.web';
import { fetchIcons } from './whole.web';

/** What is drawn, as text: elements, identifiers, colours. */
const drawn = (icon: ReactElement) => JSON.stringify(render(icon).toJSON());

/** Every icon by its path, groups within groups included. */
function all(table: object, path = ''): [string, unknown][] {
  return Object.entries(table).flatMap(([name, entry]): [string, unknown][] =>
    typeof entry === 'object' && !('$$typeof' in entry)
      ? all(entry, `${path}${name}.`)
      : [[path + name, entry]],
  );
}

function element(entry: unknown) {
  if (typeof entry === 'string') return <SvgText text={entry} />;
  if (typeof entry === 'function') return <SvgText text={(entry as IconBuilder)({})} />;
  const Picture = entry as IconPicture;
  return <Picture />;
}

test('every name of the registry draws something', () => {
  const blank = all(icons).filter(([, entry]) => !/RNSVG(Path|Rect)/.test(drawn(element(entry))));
  expect(blank).toEqual([]);
  // None of the 263 names of screens, and of those of the four toasts, has gone.
  expect(Object.keys(icons).length).toBeGreaterThanOrEqual(267);
});

test('a colour reaches every builder as one word', () => {
  const colourless = all(icons).filter(
    ([, entry]) =>
      typeof entry === 'function' &&
      !(entry as IconBuilder)({ color: 'rgba(18, 52, 86, 0.6)' }).includes('=#12345699'),
  );
  // Its triangle is white on any video.
  expect(colourless.map(([name]) => name)).toEqual(['videoPlayCustom']);
  expect(['#FFF', '#0000009A', 'white', 'rgb(1,2,3)'].map(hexColor)).toEqual([
    '#FFF',
    '#0000009A',
    'white',
    '#010203FF',
  ]);
});

test('a picture has a colour of its own until it is given one', () => {
  const { homeWhite: Home } = icons;
  expect(drawn(<Home />)).toContain(`"payload":${0xffffffff}`);
  expect(drawn(<Home fill="rgba(0, 0, 0, 0.6)" />)).toContain(`"payload":${0x99000000}`);
});

test.each([
  [
    'a default is scaled',
    icons.receiveCustom({}),
    scaledSize.moderateScale(40),
    scaledSize.moderateScale(40),
  ],
  [
    'each side has its own',
    icons.notificationCustom({ width: 32 }),
    scaledSize.moderateScale(32),
    scaledSize.moderateScale(24),
  ],
  [
    'nothing is a size too',
    icons.notificationCustom({ width: 0 }),
    0,
    scaledSize.moderateScale(24),
  ],
  ['some are drawn as given', icons.copyCustom({ width: 40 }), 40, 36],
])('sizes of builders: %s', (_, text, width, height) => {
  expect(text).toMatch(new RegExp(`^<svg width=${width} height=${height} viewBox=`));
});

test('two drawings of one icon share no identifier, and each refers to its own', () => {
  const text = icons.emptyMerchantListCustom({});
  const both = drawn(
    <>
      <SvgText text={text} />
      <SvgText text={text} />
    </>,
  );
  const names = [...both.matchAll(/"name":"(\w+)"/g)].map(([, name]) => name);
  const references = [...both.matchAll(/"(?:brushRef|clipPath)":"(\w+)"/g)].map(([, name]) => name);
  expect(names.length).toBeGreaterThan(0);
  expect(new Set(names).size).toBe(names.length);
  expect(new Set(references)).toEqual(new Set(names));
});

describe('SvgText', () => {
  const text = '<svg width="40" height="20"><path d="M0 0h40v20z" fill=#FF0000/></svg>';

  test.each([
    ['its own size', {}, { bbWidth: 40, bbHeight: 20, align: 'xMidYMid' }],
    [
      'a box, whole',
      { width: 100, height: 100 },
      { bbWidth: 100, bbHeight: 100, align: 'xMidYMid' },
    ],
    [
      'a box, to its edges',
      { height: 30, fit: 'fill' },
      { bbWidth: 40, bbHeight: 30, align: 'none' },
    ],
  ] as const)('draws in %s', (_, box, expected) => {
    const tree = render(<SvgText text={text} {...box} />).toJSON();
    expect(tree).toMatchObject({ props: { ...expected, vbWidth: 40, vbHeight: 20 } });
  });

  test('a text that is no picture draws nothing', () => {
    expect(drawn(<SvgText text="<svg width=24><path></svg>" />)).toBe('null');
    expect(drawn(<SvgText text="" />)).toBe('null');
  });
});

test('a name kept as data leads through groups', () => {
  expect(iconAt('moreScreen.wallet')).toBe(icons.moreScreen.wallet);
  expect(iconAt('moreScreen.nothing' as 'moreScreen.wallet')).toBeUndefined();
});

test('in a browser an icon appears by itself once the rest has been fetched', async () => {
  const text = '<svg width=24 height=24 viewBox="0 0 24 24"><path d="{{home}}" fill=#FFF/></svg>';
  const { UNSAFE_getByType } = render(<SvgTextOfBrowsers text={text} />);
  const picture = () => decodeURIComponent(UNSAFE_getByType('img' as never).props.src);
  expect(picture()).not.toContain(glyphs.home);
  await act(fetchIcons);
  expect(picture()).toContain(`<path d="${glyphs.home}" fill="#FFF"/>`);
});
