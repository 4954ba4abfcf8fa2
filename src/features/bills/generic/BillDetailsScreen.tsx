import { useRouteParams } from '@/core';
import { BillAmount } from '../flow/AmountScreen';

/** The member types what stands on the bill. */
export default function BillDetailsScreen() {
  const { selectedMerchant } = useRouteParams<'payBillDetailsScreen'>();
  const order = { orderNumber: '' };
  return (
    <BillAmount
      bill={{ kind: 'generic', biller: selectedMerchant, number: '', order, facts: {} }}
    />
  );
}
