import { useRouteParams } from '@/core';
import { LookupScreen } from '../flow/LookupScreen';
import { mobileLookup } from './lookup';

export default function MobileAccountScreen() {
  const { merchantInfo } = useRouteParams<'billPayAlivBillDetails'>();
  return <LookupScreen lookup={mobileLookup} biller={merchantInfo} />;
}
