import { useRouteParams } from '@/core';
import { LookupScreen } from '../flow/LookupScreen';
import { courtLookup } from './lookup';

export default function CourtCaseScreen() {
  const { merchant } = useRouteParams<'payBillCourtCheckScreen'>();
  return <LookupScreen lookup={courtLookup} biller={merchant} />;
}
