import { fetchText } from '@/platform/fetch-text';

const pause = 10_000;
const batchSize = 50;
const mostKept = 1_000;
const longestWait = 60_000;

type Entry = { text: string };

/** Whether the service has taken a batch, or never will. */
async function deliver(address: string, batch: Entry[]): Promise<boolean> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), longestWait);
  try {
    const { status } = await fetchText(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: `data=${encodeURIComponent(`[${batch.map(({ text }) => text).join()}]`)}`,
      signal: abort.signal,
    });
    return status < 500 && status !== 429;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/** Sends records in batches and in order. What can't be sent waits, the oldest give way first. */
export function outbox(address: string) {
  let waiting: Entry[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isSending = false;

  const plan = () => {
    if (waiting.length) timer ??= setTimeout(() => void flush(), pause);
  };

  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (isSending || !waiting.length) return;
    isSending = true;
    const batch = waiting.slice(0, batchSize);
    if (await deliver(address, batch)) waiting = waiting.filter((entry) => !batch.includes(entry));
    isSending = false;
    plan();
  }

  return {
    add(record: object) {
      try {
        waiting = [...waiting, { text: JSON.stringify(record) }].slice(-mostKept);
      } catch {
        // What can't be written down can't be sent, and would hold up all that follow.
      }
      plan();
    },
    flush,
  };
}
