import { isHtml } from './isHtml';
import { paragraphsOf } from './paragraphs';

/** One line for each paragraph: its mark, and its words with what they look like. */
const read = (text: string) =>
  paragraphsOf(text).map(({ words, mark, depth, isHeading }) => {
    const drawn = words.map(({ text: said, isBold, isItalic, address }) => {
      const weighed = `${isBold ? '*' : ''}${isItalic ? '_' : ''}${said}`;
      return address ? `[${weighed}](${address})` : weighed;
    });
    return `${' '.repeat(depth)}${mark ?? ''}${isHeading ? '#' : ''}${drawn.join('')}`;
  });

it.each([
  ['Use < 3 cards\nfor $5', ['Use < 3 cards\nfor $5']],
  ['  ', []],
  [
    '<h2>Terms</h2> <p>Valid at &quot;Palm&quot; <b>only</b>.</p>',
    ['#*Terms', 'Valid at "Palm" *only.'],
  ],
  ['One<br/>two<br>', ['One\ntwo']],
  [
    '<p><span style="color: #333"><span style="font-size: x-large">Terms</span></span></p><p>Valid</p>',
    ['#*Terms', 'Valid'],
  ],
  [
    '<ul><li>Tea</li><li><p>Cake</p><ol><li>big<li>small</ol></li></ul>After',
    [' •Tea', ' •Cake', '  1.big', '  2.small', 'After'],
  ],
  [
    `<a href="https://palm.example/a?b=1&amp;c=2">Shop</a> <a href='javascript:alert(1)'>here</a>`,
    ['[Shop](https://palm.example/a?b=1&c=2) here'],
  ],
  ['<script>steal()</script><img src=x onerror=steal()><p onclick="steal()">Safe</p>', ['Safe']],
])('%s is drawn without its own looks and scripts', (text, lines) => {
  expect(read(text)).toEqual(lines);
});

it.each([
  ['<p>Terms', true],
  ['<H2>Terms', true],
  ['One<br/>two', true],
  ['<a href="https://example.com">Terms', true],
  ['Terms &amp; more', true],
  ['Terms</p>', false],
  ['1 < 2 cards', false],
  ['Bits & pieces', false],
  ['<a href=terms>Terms', false],
  ['', false],
])('takes %j for a page: %p', (text, expected) => expect(isHtml(text)).toBe(expected));
