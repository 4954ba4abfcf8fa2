import { useEffect, useRef } from 'react';

/** What a value was at the caller's last drawing; nothing at the first. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const last = useRef<Value>(undefined);
  useEffect(() => {
    last.current = value;
  });
  // eslint-disable-next-line react-hooks/refs -- it stands still until this drawing has been shown
  return last.current;
}
