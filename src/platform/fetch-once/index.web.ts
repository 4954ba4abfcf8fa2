import type { FetchText } from '../fetch-text/types';

/** Whether this browser can send what it doesn't hold, and so can't send again. Others make a text of it. */
function canStream(): boolean {
  // Tests run without a page.
  if (!globalThis.document) return false;
  let isAsked = false;
  const options = {
    method: 'POST',
    body: new ReadableStream(),
    get duplex() {
      isAsked = true;
      return 'half';
    },
  };
  return !new Request('about:blank', options).headers.has('Content-Type') && isAsked;
}

/** Over HTTP/1 no browser does it. From another origin that is only found out by trying. */
const isOld = (address: string) =>
  performance
    .getEntriesByName(new URL(address, location.href).href)
    .some((entry) => (entry as PerformanceResourceTiming).nextHopProtocol.startsWith('http/1'));

const lengthRequired = 411;

/**
 * Asks the server as `fetch` does, for what must not arrive twice. A browser sends a request again by itself when
 * a connection that has served before breaks without an answer, unless its body was given away piece by piece.
 */
export const fetchOnce: FetchText = async (address, options = {}) => {
  if (!canStream() || isOld(address)) return fetch(address, options);
  let hasLeft = false;
  const body = new ReadableStream(
    {
      pull(sent) {
        hasLeft = true;
        sent.enqueue(new TextEncoder().encode(options.body));
        sent.close();
      },
    },
    { highWaterMark: 0 },
  );
  try {
    const answer = await fetch(address, { ...options, body, duplex: 'half' } as RequestInit);
    if (answer.status !== lengthRequired) return answer;
  } catch (error) {
    if (hasLeft) throw error;
  }
  return fetch(address, options);
};
