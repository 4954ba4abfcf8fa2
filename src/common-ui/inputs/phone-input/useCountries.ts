import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getListCountryCode, type CountryCode } from '@/core';
import { fetchCode } from '../../scene/fetchCode';

/** The countries that the platform serves. Until it has told them, all that there are. */
export function useCountries(): CountryCode[] {
  const served = useSelector(getListCountryCode);
  const [all, setAll] = useState<CountryCode[]>([]);
  const isUnknown = !served.length;

  useEffect(() => {
    if (!isUnknown) return;
    return fetchCode(
      () => import('./allCountries'),
      ({ allCountries }) => setAll(allCountries),
    );
  }, [isUnknown]);

  return isUnknown ? all : served;
}
