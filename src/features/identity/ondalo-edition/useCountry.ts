import { AppService } from '@/core';
import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { accepted } from '@/domain/paying/outcomes';
import { getCountryAndState } from '../identityCases';

const notServed = { kind: 'refused', failure: new Error('The country is not served') } as const;

/** The one country whose documents are accepted where members don't choose it, with its islands. */
export async function askForCountry() {
  const outcome = await getCountryAndState();
  if (outcome.kind !== 'accepted') return outcome;
  const own = AppService.instance.moduleConfigs.kyc?.defaultLocaleAlpha2Code;
  const country = outcome.result.find(({ alpha2Code }) => alpha2Code === own);
  return country ? accepted(country) : notServed;
}

/** That country, asked for again where it hasn't come. */
export function useCountry() {
  const { item, isWaiting, getItem } = useItemDetail({
    threadId: 'kycCountry',
    ask: askForCountry,
  });
  const reload = () => void (item || getItem(EGetItemsListStatus.BackgroundRefreshing));
  useAppear(reload);
  return { country: item, isLoading: isWaiting, reload };
}
