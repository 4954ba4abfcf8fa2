import { fetchText } from '@/platform/fetch-text';
import { isWebAddress, originOf } from '../web-page/addresses';

/** The text of a page, to have it at hand. In a browser, its server may let nobody read it. */
export async function readPage(uri: string, signal: AbortSignal): Promise<string> {
  if (!isWebAddress(uri)) throw new Error('This is no address of a web page.');
  // In a browser, the connections of what goes without cookies are kept for payments.
  const answer = await fetchText(uri, { signal, credentials: 'same-origin' });
  if (!answer.ok) throw new Error(`The page answered ${answer.status}`);
  // What another server has answered belongs into that one's origin.
  if (originOf(answer.url) !== originOf(uri)) throw new Error('The page leads elsewhere.');
  return answer.text();
}
