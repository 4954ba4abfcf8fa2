import { isOutwardLink } from '@/platform/web-page/addresses';
import { decodeCharacters, markup, startsLine } from '../helpers/markup';

/** Some words that look alike, and where they lead. */
export type Words = { text: string; isBold?: boolean; isItalic?: boolean; address?: string };

type Paragraph = {
  words: Words[];
  isHeading?: boolean;
  /** Of a list's item: a dot or a number. */
  mark?: string;
  /** How many lists it stands in. */
  depth: number;
};

const isWritten = (text: string) => /<\/?[a-z][^<>]*>|&#?\w+;/i.test(text);

const heading = /^h[1-6]$/;
/** How an editor of texts writes one. */
const largeWords = /^<span\b[^>]*font-size:\s*(x{1,2}-)?large\b/i;
const bold = /^(b|strong|th|h[1-6])$/;
const italic = /^(i|em)$/;

function addressOf(tag: string): string | undefined {
  const [, , quoted, bare] = /\shref\s*=\s*(?:(["'])(.*?)\1|([^\s>]+))/i.exec(tag) ?? [];
  const address = decodeCharacters(quoted ?? bare ?? '').trim();
  return isOutwardLink(address) ? address : undefined;
}

/**
 * Reads a text that a server wrote, in HTML or plainly. Only its words, their weight, its lists and its
 * links are taken over; whatever else stands in it is nothing here.
 */
export function paragraphsOf(text: string): Paragraph[] {
  if (!isWritten(text)) return text.trim() ? [{ words: [{ text: text.trim() }], depth: 0 }] : [];

  const paragraphs: Paragraph[] = [];
  const lists: { isOrdered: boolean; count: number }[] = [];
  const open = { bold: 0, italic: 0 };
  let address: string | undefined;
  let current: Paragraph = { words: [], depth: 0 };

  function begin(like: Partial<Paragraph> = {}) {
    const last = current.words.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (current.words.some((words) => words.text)) paragraphs.push(current);
    current = { words: [], depth: lists.length, ...like };
  }
  function write(written: string) {
    const before = current.words.at(-1)?.text ?? '\n';
    const spaced = written.replace(/[ \t\r\n\f]+/g, ' ');
    const words = decodeCharacters(/\s$/.test(before) ? spaced.replace(/^ /, '') : spaced);
    if (!words) return;
    const isBold = !!open.bold || current.isHeading;
    current.words.push({ text: words, isBold, isItalic: !!open.italic, address });
  }
  function follow(tag: string, name: string) {
    const isClosing = tag.startsWith('</');
    const step = isClosing ? -1 : 1;
    if (bold.test(name)) open.bold = Math.max(0, open.bold + step);
    if (italic.test(name)) open.italic = Math.max(0, open.italic + step);
    if (largeWords.test(tag) && !current.words.length) current.isHeading = true;
    if (name === 'a') address = isClosing ? undefined : addressOf(tag);
    if (name === 'br') return void (current.words.length && current.words.push({ text: '\n' }));
    if (name === 'td' || name === 'th') return write(' ');
    if (name === 'ul' || name === 'ol') {
      if (isClosing) lists.pop();
      else lists.push({ isOrdered: name === 'ol', count: 0 });
    }
    if (!startsLine(name)) return;
    const list = lists.at(-1);
    if (name === 'li' && !isClosing && list) {
      list.count += 1;
      return begin({ mark: list.isOrdered ? `${list.count}.` : '•' });
    }
    // The paragraph that an item begins with stands beside its mark.
    if (current.mark && !current.words.length && !isClosing) return;
    begin({ isHeading: !isClosing && heading.test(name) });
  }

  let from = 0;
  for (const match of text.matchAll(markup)) {
    write(text.slice(from, match.index));
    from = match.index + match[0].length;
    if (match[2]) follow(match[0], match[2].toLowerCase());
  }
  write(text.slice(from));
  begin();
  return paragraphs;
}
