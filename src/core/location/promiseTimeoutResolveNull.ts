import { inTime } from '@/platform/inTime';

/** Settles as the pending result does, or with null when the time passes first. */
export const promiseTimeoutResolveNull = <Value>(
  milliseconds: number,
  pending: Promise<Value>,
): Promise<Value | null> => inTime(pending, milliseconds, () => null);
