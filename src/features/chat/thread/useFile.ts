import { useEffect, useRef, useState } from 'react';
import { useAnotherTry } from '@/common-ui';
import type { Bubble } from '../bubbles';
import { inTime, Line } from '../line';
import type { Address } from '../outboxSlice';

/** Where the file of a message is: with the platform, on this device, or with the chat service itself. */
export function useFile({ picture, video, audio, held }: Bubble, { conversationId }: Address) {
  // What the member has sent stays the file that was picked, for as long as it is in sight.
  const [first] = useState(picture ?? video ?? audio);
  const [fetched, setFetched] = useState<string>();
  const [tries, setTries] = useState(0);
  const hasFailed = useRef(false);
  const index = held?.index;
  useEffect(() => {
    if (index === undefined || !conversationId) return;
    const find = async () => {
      const asked = Line.now?.client.fileAddress(conversationId, index);
      return asked && inTime(asked);
    };
    void find().then(setFetched, () => void (hasFailed.current = true));
  }, [conversationId, index, tries]);
  useAnotherTry(() => {
    if (!hasFailed.current) return;
    hasFailed.current = false;
    setTries(tries + 1);
  });
  return first ?? fetched;
}
