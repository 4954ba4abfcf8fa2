import { translate } from '../texts';
import { WristbandList } from './WristbandList';

/** The wristbands of the Sand Dollar card that was managed last, or else of the member's first. */
export default function NFCAllDeviceListScreen() {
  return <WristbandList emptyString={translate('wallet.nfcList.noDeviceFound')} />;
}
