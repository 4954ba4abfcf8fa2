import { useEffect, useState } from 'react';

/** What is typed, once the typing has paused. */
export function useSettled(text: string, pause = 250) {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), pause);
    return () => clearTimeout(timer);
  }, [text, pause]);
  return settled;
}
