import { useEffect, useRef, useState } from 'react';
import { useAppStateChange } from './useAppState';
import { useLatest } from './useLatest';

export const AutomaticInvocationWhenEnum = {
  FIRST_TIME: 0,
  /** The application comes back from the background. */
  APP_WILL_RESUME: 1,
  APP_WILL_PAUSE: 2,
  /** The caller gives another function: what that works with has changed. */
  FN_DID_UPDATE: 3,
} as const;
type Occasion = (typeof AutomaticInvocationWhenEnum)[keyof typeof AutomaticInvocationWhenEnum];

/** Runs on the occasions that the first drawing names. */
export function useAutomaticInvocationWhen(run: () => unknown, whens: readonly Occasion[]) {
  const { FIRST_TIME, APP_WILL_RESUME, APP_WILL_PAUSE, FN_DID_UPDATE } =
    AutomaticInvocationWhenEnum;
  const [occasions] = useState(whens);
  const latest = useLatest(run);

  useEffect(() => {
    if (occasions.includes(FIRST_TIME)) latest();
  }, [occasions, latest, FIRST_TIME]);

  const given = useRef(run);
  useEffect(() => {
    if (run === given.current) return;
    given.current = run;
    if (occasions.includes(FN_DID_UPDATE)) latest();
  }, [run, occasions, latest, FN_DID_UPDATE]);

  useAppStateChange((next, before) => {
    const isResume = before === 'background' && next === 'active';
    const isPause = next === 'background';
    if (isResume && occasions.includes(APP_WILL_RESUME)) latest();
    if (isPause && occasions.includes(APP_WILL_PAUSE)) latest();
  });
}
