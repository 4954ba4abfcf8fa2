import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getListCountryCode, type CountryCode } from '@/core';
import { fetchCode } from '../../scene/fetchCode';

/** All that there are. */
export const loadAllCountries = async () => (await import('./allCountries')).allCountries;

/** The countries that the platform serves. Until it has told them, all that there are. */
export function useCountries(): CountryCode[] {
  const served = useSelector(getListCountryCode);
  const [all, setAll] = useState<CountryCode[]>([]);
  const isUnknown = !served.length;

  useEffect(() => {
    if (!isUnknown) return;
    return fetchCode(loadAllCountries, setAll);
  }, [isUnknown]);

  return isUnknown ? all : served;
}
