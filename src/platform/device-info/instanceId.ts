import { keyValueStore } from '@/platform/key-value';
import { randomUUID } from '@/platform/uuid';

const key = 'instance-id';

/** Made when it is first asked for, and kept as long as the application stays installed. */
export function instanceId(): string {
  const known = keyValueStore.getString(key);
  if (known) return known;
  const made = randomUUID();
  keyValueStore.set(key, made);
  return made;
}
