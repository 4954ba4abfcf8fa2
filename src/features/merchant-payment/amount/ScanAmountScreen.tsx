import { useRouteParams } from '@/core';
import { translate } from '../texts';
import { AmountScreen } from './AmountScreen';
import { useMerchantAnew } from './useMerchantAnew';

/** How much the merchant gets whose code was scanned or typed. */
export default function ScanAmountScreen() {
  const { target, card } = useRouteParams<'scanQRAmountInput'>();
  return (
    <AmountScreen
      title={translate('payment.scanQr.enterAmount')}
      target={useMerchantAnew(target, card)}
      card={card}
      confirmation="paymentConfirm"
    />
  );
}
