import { useEffect, useState } from 'react';
import { nfc, type NfcState } from '@/platform/nfc';

/** Whether the phone has NFC, and has it on. The phone is asked only where something needs it. */
export function useNfc(isNeeded: boolean): NfcState {
  const [state, setState] = useState<NfcState>('missing');
  useEffect(() => (isNeeded ? nfc.follow(setState) : undefined), [isNeeded]);
  return state;
}
