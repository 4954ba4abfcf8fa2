import { useEffect, useRef, useState } from 'react';
import { useAnotherTry } from '@/common-ui';
import { steadyNow } from '@/platform/clock';
import type { Bubble } from '../bubbles';
import { inTime, Line } from '../line';
import type { Address } from '../outboxSlice';

/** The chat service gives out addresses that end after five minutes. */
const goodFor = 4 * 60_000;

async function find(conversationId: string, index: number) {
  const asked = Line.now?.client.fileAddress(conversationId, index);
  return { address: asked && (await inTime(asked)), at: steadyNow() };
}

/** Where the file of a message is: with the platform, on this device, or with the chat service itself. */
export function useFile({ picture, video, audio, held }: Bubble, { conversationId }: Address) {
  // What the member has sent stays the file that was picked, for as long as it is in sight.
  const [first] = useState(picture ?? video ?? audio);
  const [fetched, setFetched] = useState<Awaited<ReturnType<typeof find>>>();
  const [tries, setTries] = useState(0);
  const hasFailed = useRef(false);
  const index = held?.index;

  useEffect(() => {
    if (index === undefined || !conversationId) return;
    void find(conversationId, index).then(setFetched, () => void (hasFailed.current = true));
  }, [conversationId, index, tries]);
  useAnotherTry(() => {
    if (!hasFailed.current) return;
    hasFailed.current = false;
    setTries(tries + 1);
  });
  return {
    address: first ?? fetched?.address,
    /** The same for who begins to play it, however long ago it came into sight. */
    async toPlay(): Promise<string | undefined> {
      const isGood = !fetched || steadyNow() - fetched.at < goodFor;
      if (first || isGood || index === undefined || !conversationId)
        return first ?? fetched?.address;
      const { address } = await find(conversationId, index).catch(() => fetched);
      return address ?? fetched.address;
    },
  };
}
