import { useEffect, useEffectEvent, useState } from 'react';
import { showError, type KycGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { AppService } from '@/core';
import { getCountryAndState } from '../identityCases';

type Countries = ResultOf<typeof KycGQL.FindCountriesWithStatesAndCitiesQuery>;

const ownCode = () => AppService.instance.moduleConfigs.kyc?.defaultLocaleAlpha2Code;

const notServed = { kind: 'refused', failure: new Error('The country is not served.') } as const;

/** The country whose documents are accepted, with its islands. */
export function useCountry() {
  const [country, setCountry] = useState<Countries[number]>();
  const [isLoading, setLoading] = useState(true);

  const ask = () =>
    getCountryAndState().then((outcome) => {
      setLoading(false);
      if (outcome.kind !== 'accepted') return void showError(outcome);
      const found = outcome.result?.find(({ alpha2Code }) => alpha2Code === ownCode());
      if (!found) showError(notServed);
      setCountry(found);
      return found;
    });
  const askAtFirst = useEffectEvent(ask);
  useEffect(() => void askAtFirst(), []);

  /** Asks again where it hasn't come. */
  async function load() {
    if (country) return country;
    setLoading(true);
    return ask();
  }
  return { country, isLoading, load };
}
