import { useSyncExternalStore } from 'react';
import { later } from '@/common-ui';
import { prompt } from './prompt';

const ReadyToScan = later(() => import('./ReadyToScan'));

/** Draws "Ready to Scan" while something is to be scanned. Stands once, above the screens. */
export function ScanPrompt() {
  const shown = useSyncExternalStore(prompt.subscribe, prompt.get);
  return shown ? <ReadyToScan {...shown} onClosed={() => prompt.set(undefined)} /> : null;
}
