import type { Unsubscribe } from '../observable';
import type { MessageListener, PushMessage } from './types';

const listeners = new Set<MessageListener>();

export function addListener(listener: MessageListener): Unsubscribe {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Tells everybody who listens, and whether somebody has dealt with it. */
export const tellListeners = (message: PushMessage): boolean =>
  [...listeners].map((listener) => listener(message)).includes(true);
