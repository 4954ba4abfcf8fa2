import { act } from '@testing-library/react-native';
import { loginSuccessAction, logoutAction, setProfileAction, store } from '@/core';
import type { Change, MemberChange, Received } from '../sandbox/control';
import { startSandbox } from '../sandbox/server';
import type { Movement } from '../sandbox/world/ledger';
import { sandboxPort } from './sandboxPort';

const address = `http://127.0.0.1:${sandboxPort}/control`;

async function control<Answer>(path: string, body?: object): Promise<Answer> {
  const sent = body && { method: 'POST', body: JSON.stringify(body) };
  const response = await fetch(address + path, sent);
  const answer = await response.json();
  if (!response.ok) throw new Error(JSON.stringify(answer));
  return answer;
}

let holds = 0;
const { setImmediate } = globalThis;

/** A few steps further, whatever the clock says: an answer that has come has been read by then. */
async function goOn() {
  for (let turn = 0; turn < 100; turn += 1) await new Promise((resolve) => setImmediate(resolve));
}

/** The platform's servers, and the hand of a test on them. */
export const sandbox = {
  /** Changes the next answer of an operation, or the next few. */
  change: (change: Change) => control('', change),
  /** Keeps the next answer of an operation back until the test has it come. */
  async hold(change: Change) {
    const held = { heldAs: `${change.operation} ${++holds}` };
    await control('', { ...change, ...held });
    return {
      /** Ends when the application has asked for it. */
      asked: () => act(() => control<void>('/asked', held)),
      /** Has it come, and ends when the application has done what it does about it. */
      comes: () =>
        act(async () => {
          await control('/release', held);
          await goOn();
        }),
    };
  },
  changeMember: (change: MemberChange) => control('/member', change),
  requests: (operation = '') => control<Received[]>(`/requests?operation=${operation}`),

  /** Every movement of money since the first state. */
  ledger: () => control<Movement[]>('/ledger'),

  async signIn(email = 'ann@example.com') {
    store.dispatch(setProfileAction(await control('/session', { email })));
    store.dispatch(loginSuccessAction());
  },
};

/** Gives every test of a file the sandbox in its first state. */
export function runSandbox() {
  let running: Awaited<ReturnType<typeof startSandbox>>;
  beforeAll(async () => {
    running = await startSandbox({ port: sandboxPort });
  });
  beforeEach(() => control('/reset', {}));
  afterAll(async () => {
    // What lives as long as a session, such as the chat, would go on looking for the sandbox.
    if (store.exists()) store.dispatch(logoutAction());
    await running.stop();
  });
}
