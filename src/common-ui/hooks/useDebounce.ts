import { useEffect, useState } from 'react';

/** A value that changes often, such as what is typed, once it has paused. */
export function useDebounce<Value>(value: Value, pause = 250): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), pause);
    return () => clearTimeout(timer);
  }, [value, pause]);
  return settled;
}
