import { translate } from '../texts';
import { WristbandList } from './WristbandList';

/** The wristbands of the member's own Sand Dollar card. */
export default function NFCAllDeviceListScreen() {
  return <WristbandList emptyString={translate('wallet.nfcList.noDeviceFound')} />;
}
