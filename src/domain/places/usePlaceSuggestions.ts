import { useEffect, useState } from 'react';
import { showError } from '@/api';
import { useIsMounted, useLatest } from '@/common-ui';
import { getLocations, type PlaceSuggestion } from './placeCases';

/** Typing has paused once nothing was typed for so many milliseconds. */
const pause = 300;

type Answered = { input: string; places: readonly PlaceSuggestion[] };

/** The places that the server suggests for what is typed, asked for whenever the typing pauses. */
export function usePlaceSuggestions(typed = '') {
  const input = typed.trim();
  const [answered, setAnswered] = useState<Answered>({ input: '', places: [] });
  const isMounted = useIsMounted();
  const inputNow = useLatest(() => input);

  const search = useLatest(async () => {
    const outcome = input ? await getLocations({ input }) : undefined;
    if (!isMounted() || inputNow() !== input || outcome?.kind === 'overtaken') return;
    if (!outcome) setAnswered({ input, places: [] });
    else if (outcome.kind === 'accepted') setAnswered({ input, places: outcome.result });
    else {
      setAnswered(({ places }) => ({ input, places }));
      showError(outcome);
    }
  });
  useEffect(() => {
    const timer = setTimeout(search, pause);
    return () => clearTimeout(timer);
  }, [input, search]);

  return {
    places: input ? answered.places : [],
    isSearching: answered.input !== input,
    /** Asks at once, such as when the member submits. */
    search,
  };
}
