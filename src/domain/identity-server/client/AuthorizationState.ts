import { randomUUID } from '@/platform/uuid';
import type { AuthorizationFlow } from './constants';
import { failure, Log } from './Log';
import type { StateStore } from './StateStore';

/** What is remembered of a login page until it leads back. */
export type AuthorizationState = {
  id: string;
  authorization_flow: AuthorizationFlow;
  /** In seconds. */
  created: number;
  nonce?: string;
  authority?: string;
  client_id?: string;
};

const now = () => Date.now() / 1_000;

/** 32 digits that nobody can guess. */
export const random = () => randomUUID().replaceAll('-', '');

export const newState = (
  authorization_flow: AuthorizationFlow,
  others: Pick<AuthorizationState, 'nonce' | 'authority' | 'client_id'>,
): AuthorizationState => ({
  id: random(),
  authorization_flow,
  created: Math.floor(now()),
  ...others,
});

/** Anybody can make up an address: no other entry is reached by what it calls a state. */
const isId = (id = '') => /^[\da-f]{32}$/.test(id);

/** Whether a login page is still to lead back with this state. */
export const isAwaited = async (store: StateStore, id = '') => isId(id) && !!(await store.get(id));

/** Takes back the state that a login page names, once. */
export async function takeState(store: StateStore, id = ''): Promise<AuthorizationState> {
  const text = isId(id) ? await store.remove(id) : undefined;
  if (!text) throw failure('AuthorizationState.fromStorageString storageString is undefined.');
  return JSON.parse(text) as AuthorizationState;
}

function isStale(key: string, text: string | undefined, latest: number): boolean {
  if (!text) return true;
  try {
    const { created } = JSON.parse(text) as Partial<AuthorizationState>;
    // Tokens and the configuration have no such time, and stay.
    return !!created && created <= latest;
  } catch (error) {
    Log.error('Error parsing state for key', key, (error as Error).name);
    return true;
  }
}

/** Removes what login pages have left that never led back. */
export async function clearStaleState(store: StateStore, age: number): Promise<void> {
  const latest = now() - age;
  const sweep = async (key: string) => {
    if (isStale(key, await store.get(key), latest)) await store.remove(key);
  };
  await Promise.all((await store.getAllKeys()).map(sweep));
}
