import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { type CountryCode, getListCountryCode, store } from '@/core';
import { areaFieldOf, type Choice, flagIcon, InputVariants, loadAllCountries } from '@/common-ui';
import {
  getCitiesAndIslandsByCountry,
  getSupportedMultiCurrencies,
  loadMissingCountries,
} from './countriesCases';

type Root = Parameters<typeof getListCountryCode>[0];

/**
 * The countries that the platform serves, asked for where none are known yet. Where another try fails too,
 * `orAll` offers all that there are: the form can be filled in without the platform.
 */
export function useCountries({ orAll = false } = {}) {
  const served = useSelector((root: Root) => getListCountryCode(root));
  const [all, setAll] = useState<CountryCode[]>([]);
  const countries = served.length ? served : all;
  const [isAsking, setAsking] = useState(!countries.length);

  const choices = useMemo(
    () =>
      countries.map((country): Choice => ({
        title: country.name ?? '',
        value: country.alpha2Code ?? '',
        alsoFoundBy: country.callingCodes,
        icon: flagIcon(country),
      })),
    [countries],
  );

  const settle = () => setAsking(false);
  useEffect(() => void loadMissingCountries().then(settle), []);
  return {
    countries,
    /** For a `ChoiceField`. */
    choices,
    isLoading: isAsking && !countries.length,
    /** Asks again where they haven't come. */
    reload() {
      if (countries.length || isAsking) return;
      setAsking(true);
      void getSupportedMultiCurrencies().then(async (outcome) => {
        if (orAll && outcome.kind !== 'accepted') setAll(await loadAllCountries().catch(() => []));
        else showError(outcome);
        settle();
      });
    },
  };
}

/** A state or an island. */
export type Area = { id: number; name: string; alpha2Code?: string | null };

/** The platform knows a country by a number, which comes with all of them. */
async function askForAreas(country: string) {
  const known = () => getListCountryCode(store.getState<Root>());
  const asked = known().length ? undefined : await getSupportedMultiCurrencies();
  if (asked && asked.kind !== 'accepted') return asked;
  const id = Number(known().find(({ alpha2Code }) => alpha2Code === country)?.id ?? -1);
  return getCitiesAndIslandsByCountry({ id });
}

/** The states or islands of one country after another, where an address there names one. */
export function useAreas() {
  const [found, setFound] = useState<{ country: string; areas: Area[] }>();
  const [isLoading, setLoading] = useState(false);

  /** Asks where they haven't come. */
  async function load(country: string) {
    if (found?.country === country || areaFieldOf(country).variant !== InputVariants.DROPDOWN)
      return;
    setLoading(true);
    const outcome = await askForAreas(country);
    if (outcome.kind === 'overtaken') return;
    setLoading(false);
    showError(outcome);
    if (outcome.kind !== 'accepted') return;
    const areas = (outcome.result ?? []).map((area) => ({
      id: Number(area.id),
      name: area.name ?? '',
      alpha2Code: area.alpha2Code,
    }));
    setFound({ country, areas: areas.sort((one, other) => one.id - other.id) });
  }
  return {
    isLoading,
    load,
    areasOf: (country: string) => (found?.country === country ? found.areas : none),
  };
}
const none: Area[] = [];
