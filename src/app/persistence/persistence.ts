import type { Store } from '@reduxjs/toolkit';
import { appLifecycle } from '@/platform/app-lifecycle';
import { savedKeys, type RootState, type SliceKey } from '../state';
import { packSlice, writeRecord } from './record';
import { restoreSession } from './savedSession';
import { secretsWritten, writeSecrets } from './secrets';

/** Writes what has changed, a slice at a time and never while a touch is being answered. */
function keepSaved(store: Store<RootState>) {
  let last = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const changed = new Set<SliceKey>();

  function packOne() {
    const [key] = changed;
    if (!key) return;
    changed.delete(key);
    const state = store.getState();
    packSlice(key, state[key]);
    if (key === 'auth') writeSecrets(state.auth);
  }
  function goOn() {
    packOne();
    timer = changed.size ? setTimeout(goOn) : undefined;
    if (!timer) writeRecord();
  }

  /** Once it is out of sight, the system may end the application at any moment, and Android runs no timers. */
  function writeAll() {
    if (!changed.size) return;
    clearTimeout(timer);
    timer = undefined;
    while (changed.size) packOne();
    writeRecord();
  }

  store.subscribe(() => {
    const state = store.getState();
    for (const key of savedKeys) if (state[key] !== last[key]) changed.add(key);
    last = state;
    if (appLifecycle.current() === 'background') writeAll();
    else if (changed.size) timer ??= setTimeout(goOn);
  });
  appLifecycle.subscribe((appState) => {
    if (appState === 'active') return;
    writeSecrets(store.getState().auth);
    writeAll();
  });
}

/** Writes all that a start which follows at once is to find. */
export async function saveNow(state: RootState): Promise<void> {
  for (const key of savedKeys) packSlice(key, state[key]);
  writeRecord();
  writeSecrets(state.auth);
  await secretsWritten();
}

/** Resolves when the saved state is whole; nothing is drawn before. */
export async function startPersistence(store: Store<RootState>): Promise<void> {
  keepSaved(store);
  await restoreSession(store);
}
