import { useSyncExternalStore } from 'react';
import { later } from '@/common-ui';
import { runningCheck } from './captcha';

const CaptchaSheet = later(() => import('./CaptchaSheet'));

/** Draws whichever captcha is being solved. Stands once, above the screens. */
export function CaptchaHost() {
  const check = useSyncExternalStore(runningCheck.subscribe, runningCheck.get);
  return check ? <CaptchaSheet key={check.type} {...check} /> : null;
}
