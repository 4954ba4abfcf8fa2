import { useEffect, useState } from 'react';
import type { Bubble } from '../bubbles';
import { inTime, Line } from '../line';
import type { Address } from '../outboxSlice';

/** Where the file of a message is: with the platform, on this device, or with the chat service itself. */
export function useFile({ picture, video, audio, held }: Bubble, { conversationId }: Address) {
  // What the member has sent stays the file that was picked, for as long as it is in sight.
  const [first] = useState(picture ?? video ?? audio);
  const [fetched, setFetched] = useState<string>();
  const index = held?.index;
  useEffect(() => {
    const line = Line.now;
    if (index === undefined || !conversationId || !line?.service) return;
    void inTime(line.service.fileAddress(conversationId, index)).then(setFetched, () => undefined);
  }, [conversationId, index]);
  return first ?? fetched;
}
