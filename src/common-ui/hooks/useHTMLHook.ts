import { decodeCharacters, markup, startsLine } from '../helpers/markup';

/** What the server's markup says, by reading alone: nothing in it is run, loaded or made part of a page. */
const textOf = (html: string): string =>
  decodeCharacters(
    html
      .replace(/\s+/g, ' ')
      .replace(markup, (_, _unseen, name = '') => (startsLine(name) ? '\n' : '')),
  )
    .replace(/ *\n\s*/g, '\n')
    .trim();

/** Text that the server writes in HTML. `formattedHTML` is still its markup: only a web view may draw it. */
export function useHTMLHook(html?: string | null) {
  const plainText = textOf(html ?? '');
  return {
    plainText,
    isEmptyContent: !plainText,
    /** Without the colours, sizes and faces that it sets by itself. */
    formattedHTML: (html ?? '')
      .replace(/<font\b[^>]*>/gi, '<span>')
      .replace(/<\/font\s*>/gi, '</span>'),
  };
}
