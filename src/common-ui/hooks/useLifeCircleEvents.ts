import { useEffect, useRef } from 'react';

type LifeCircleEvents = {
  didUpdateEvent?: () => unknown;
  didUpdateEvents?: readonly (() => unknown)[];
};

/** Runs what is another function than at the last drawing: what it works with has changed. */
export function useLifeCircleEvents({ didUpdateEvent, didUpdateEvents }: LifeCircleEvents) {
  useEffect(() => void didUpdateEvent?.(), [didUpdateEvent]);

  const ran = useRef<LifeCircleEvents['didUpdateEvents']>([]);
  useEffect(() => {
    const before = ran.current;
    ran.current = didUpdateEvents;
    didUpdateEvents?.forEach((run, at) => run !== before?.[at] && run());
  }, [didUpdateEvents]);
}
