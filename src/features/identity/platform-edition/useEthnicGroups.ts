import { useEffect, useEffectEvent, useState } from 'react';
import { getEthnicGroups } from '../identityCases';

/** The groups to choose from, asked for again where they haven't come. */
export function useEthnicGroups() {
  const [groups, setGroups] = useState<string[]>([]);
  const [isLoading, setLoading] = useState(true);
  const ask = () =>
    getEthnicGroups().then((outcome) => {
      setLoading(false);
      if (outcome.kind === 'accepted') setGroups(outcome.result);
    });
  const askAtFirst = useEffectEvent(ask);
  useEffect(() => void askAtFirst(), []);
  return {
    groups,
    isLoading,
    reload() {
      if (groups.length || isLoading) return;
      setLoading(true);
      void ask();
    },
  };
}
