import { os } from '@/platform/os';

/**
 * For what stays when its wait is over. React Native has Android call it "busy" in place of all that it says, and
 * never takes that back: there a spinner tells, or what comes.
 */
export const busy = (isBusy: boolean) => (os() === 'android' ? undefined : { 'aria-busy': isBusy });
