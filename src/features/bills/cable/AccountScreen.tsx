import { useRouteParams } from '@/core';
import { LookupScreen } from '../flow/LookupScreen';
import { cableLookup } from './lookup';

export default function CableAccountScreen() {
  const { selectedMerchant } = useRouteParams<'bahamasCableBillDetailScreen'>();
  return <LookupScreen lookup={cableLookup} biller={selectedMerchant} />;
}
