import { useRef, useState } from 'react';
import { useAppear } from '../hooks/useAppear';
import { useIsMounted } from '../hooks/useIsMounted';

const pinLength = 4;

/** What is wrong with a PIN, in words. Its digits go unless they are to be corrected. */
type PinProblem = { problem?: string; keepsDigits?: boolean };
/** What was wrong with the one before is told until one is accepted, or `forgetProblem` is called. */
type TakePin = (
  pin: string,
  forgetProblem: () => void,
) => PinProblem | void | Promise<PinProblem | void>;

/**
 * A PIN while it is entered on a screen of its own: the last digit has it taken, once, and until that has
 * ended the keys are deaf.
 */
export function usePinEntry(take: TakePin) {
  const [pin, setPin] = useState('');
  const [problem, setProblem] = useState<string>();
  const [isAtWork, setAtWork] = useState(false);
  const hasTaken = useRef(false);
  const isMounted = useIsMounted();
  useAppear(() => setPin(''));

  async function enter(typed: string) {
    if (hasTaken.current) return;
    const next = typed.replace(/\D/g, '').slice(0, pinLength);
    setPin(next);
    if (next.length < pinLength || pin === next) return;
    hasTaken.current = true;
    setAtWork(true);
    const wrong = await take(next, () => setProblem(undefined));
    hasTaken.current = false;
    if (!isMounted()) return;
    setAtWork(false);
    if (!wrong?.keepsDigits) setPin('');
    setProblem(wrong?.problem);
  }
  return { pin, problem, isAtWork, enter };
}
