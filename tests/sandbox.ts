import { loginSuccessAction, setProfileAction, store } from '@/core';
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

/** The platform's servers, and the hand of a test on them. */
export const sandbox = {
  /** Changes the next answer of an operation, or the next few. */
  change: (change: Change) => control('', change),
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
  afterAll(() => running.stop());
}
