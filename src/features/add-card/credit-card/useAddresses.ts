import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { type AuthRoot, authSelectors, getListCountryCode } from '@/core';
import { areaFieldOf, InputVariants } from '@/common-ui';
import {
  getCitiesAndIslandsByCountry,
  getSupportedMultiCurrencies,
} from '@/features/countries/offers';

type Root = AuthRoot & Parameters<typeof getListCountryCode>[0];

/** The countries that the platform serves; the member's own is where the bills most likely go. */
export function useCountries() {
  const countries = useSelector((root: Root) => getListCountryCode(root));
  const account = useSelector((root: Root) => authSelectors.getAccountInformation(root));
  useEffect(() => {
    void getSupportedMultiCurrencies().then((outcome) => showError(outcome));
  }, []);

  const own = account?.locale?.alpha2Code || 'US';
  return {
    countries,
    ownCountry: countries.some(({ alpha2Code }) => alpha2Code === own) ? own : '',
    ownIsland: account?.island ?? '',
  };
}

type Area = { id: number; name: string; alpha2Code?: string | null };

/** The states or islands of the country that is shown, where an address there names one. */
export function useAreas() {
  const [found, setFound] = useState<{ country: string; areas: Area[] }>();
  const countries = useSelector((root: Root) => getListCountryCode(root));

  async function load(country: string) {
    if (found?.country === country || areaFieldOf(country).variant !== InputVariants.DROPDOWN)
      return;
    const id = Number(countries.find(({ alpha2Code }) => alpha2Code === country)?.id ?? -1);
    const outcome = await getCitiesAndIslandsByCountry({ id });
    showError(outcome);
    if (outcome.kind !== 'accepted') return;
    const areas = (outcome.result ?? []).map((area) => ({
      id: Number(area.id),
      name: area.name ?? '',
      alpha2Code: area.alpha2Code,
    }));
    setFound({ country, areas: areas.sort((one, other) => one.id - other.id) });
  }
  return { found, load };
}
