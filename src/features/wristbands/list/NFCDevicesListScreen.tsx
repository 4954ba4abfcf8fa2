import { translate, useRouteParams } from '@/core';
import { WristbandList } from './WristbandList';

/** The wristbands of the Sand Dollar card that the member came from. */
export default function NFCDevicesListScreen() {
  const { srcCard } = useRouteParams<'nfcDevicesListScreen'>();
  return <WristbandList srcCard={srcCard} emptyString={translate('noResultsFound')} />;
}
