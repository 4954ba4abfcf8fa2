// Unclosed ones reach to the end, as in a browser.
const unseen = '!--[^]*?(?:-->|$)|(script|style|title|template)\\b[^]*?(?:</\\1[^>]*(?:>|$)|$)';
const tag = '/?([a-z][a-z0-9]*)[^>]*(?:>|$)';

/** A tag of a server's text, with its name in the second group; or something in it that nobody reads. */
export const markup = new RegExp(`<(?:${unseen}|${tag})`, 'gi');

export const startsLine = (name: string): boolean =>
  /^(br|p|div|li|ul|ol|tr|table|h[1-6]|hr|section|article|blockquote)$/i.test(name);

const characters = new Map(
  Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: ' ',
    copy: '©',
    reg: '®',
    trade: '™',
    hellip: '…',
    ndash: '–',
    mdash: '—',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    bull: '•',
  }),
);

function characterOf(written: string, name: string): string {
  if (!name.startsWith('#')) return characters.get(name) ?? written;
  const code = Number(name.slice(1).replace(/^x/i, '0x'));
  return code <= 0x10ffff ? String.fromCodePoint(code) : written;
}

/** "&amp;" and the like, as the characters that they stand for. */
export const decodeCharacters = (text: string): string =>
  text.replace(/&(#x[\da-f]+|#\d+|\w+);/gi, characterOf);
