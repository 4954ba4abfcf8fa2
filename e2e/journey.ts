import {
  expect,
  test as base,
  type BrowserContext,
  type Locator,
  type Page,
  type Request,
} from '@playwright/test';
import { startSandbox } from '../sandbox/server';
import type { Change, MemberChange, Received } from '../sandbox/control';
import { homeLayout } from '../sandbox/features/startup';
import type { Letter } from '../sandbox/world/codes';
import { truthOf, type Movement } from '../sandbox/world/ledger';

export type Sandbox = {
  address: string;
  /** Changes what the platform holds of a member. */
  member(email: string, change: Omit<MemberChange, 'email'>): Promise<void>;
  /** Changes the next answers of an operation. */
  change(change: Change): Promise<void>;
  /** Keeps the next answer of an operation back until the journey has it come. */
  hold(change: Change): Promise<HeldAnswer>;
  requests(operation?: string): Promise<Received[]>;
  /** Every movement of money of this journey. */
  ledger(): Promise<Movement[]>;
  /** The newest one-time code that was sent to an e-mail address or a phone. */
  codeFor(address: string): Promise<string>;
};

export type HeldAnswer = {
  /** Ends when the application has asked for it. */
  asked(): Promise<void>;
  /** Has it come, and ends when the application has done what it does about it. */
  comes(): Promise<void>;
};

/** Ends when a page has drawn, and has nothing left to do at once. */
export const atRest = (page: Page) =>
  page.evaluate(async () => {
    for (let times = 0; times < 3; times += 1) {
      // Also goes on where a journey has stopped the clock.
      await document.documentElement.animate(null, 1).finished;
      await scheduler.postTask(() => {}, { priority: 'background' });
    }
  });

/** Tells when no page waits for an operation any more, whatever became of its answer. */
function watchRequests(context: BrowserContext, operation: string) {
  const open = new Set<Request>();
  const asks = new RegExp(`{ ${operation}\\b`);
  context.on('request', (request) => {
    if (asks.test(request.postData() ?? '')) open.add(request);
  });
  for (const end of ['requestfinished', 'requestfailed'] as const)
    context.on(end as 'requestfinished', (request) => void open.delete(request));
  const isWaiting = (request: Request) => !request.frame().page().isClosed();
  return () => expect.poll(() => [...open].filter(isWaiting).length).toBe(0);
}

/** Sets the page's clock to when any session is over. */
export const outliveSession = (page: Page) =>
  page.clock.install({ time: Date.now() + 30 * 86_400_000 });

/** Taps twice as quickly as a finger, however slow the machine is: no time passes in between. */
export async function doubleTap(target: Locator) {
  const page = target.page();
  await target.waitFor();
  await stopClock(page);
  await target.dblclick();
  await page.clock.resume();
}

/** Has nothing in the page grow older, while its timers go on. */
export async function staysNew(page: Page) {
  await page.clock.setFixedTime(Date.now());
  const hold = () => {
    const now = performance.now();
    performance.now = () => now;
  };
  await page.addInitScript(hold);
  await page.evaluate(hold);
}

/** Stops the page's clock. Time passes there as the journey has it pass: `page.clock.runFor(150)`. */
export async function stopClock(page: Page) {
  const now = await page.evaluate(() => Date.now());
  await page.clock.pauseAt(now + 10_000);
}

const homeWith = (shown: readonly string[]): Change => ({
  operation: 'getConfigurableHomeScreen',
  answer: {
    result: homeLayout.map((row) => ({
      ...row,
      isHidden: row.key !== 'header' && !shown.includes(row.key),
    })),
  },
  times: 'every',
});

/** A journey has a sandbox of its own, which also serves the built application. */
export const test = base.extend<
  {
    sandbox: Sandbox;
    /** The sections that Home has. Each asks a lot of the server, and few journeys are about any. */
    home: readonly string[];
  },
  { site: string; server: { address: string } }
>({
  site: [process.env.SITE ?? 'dist/journeys', { option: true, scope: 'worker' }],
  server: [
    async ({ site }, use) => {
      const server = await startSandbox({ site });
      await use(server);
      await server.stop();
    },
    { scope: 'worker' },
  ],
  home: [[], { option: true }],
  baseURL: async ({ server }, give) => give(server.address),
  sandbox: [
    async ({ server: { address }, context, home }, use) => {
      const post = async (path: string, body: object = {}) => {
        await fetch(address + path, { method: 'POST', body: JSON.stringify(body) });
      };
      await post('/control/reset');
      await post('/control', homeWith(home));
      let holds = 0;
      await use({
        address,
        change: (change) => post('/control', change),
        async hold(change) {
          const held = { heldAs: `${change.operation} ${++holds}` };
          const answered = watchRequests(context, change.operation);
          await post('/control', { ...change, ...held });
          return {
            asked: () => post('/control/asked', held),
            async comes() {
              await post('/control/release', held);
              await answered();
              await Promise.all(context.pages().map(atRest));
            },
          };
        },
        member: (email, change) => post('/control/member', { email, ...change }),
        requests: async (operation = '') =>
          (await fetch(`${address}/control/requests?operation=${operation}`)).json(),
        ledger: async () => (await fetch(`${address}/control/ledger`)).json(),
        async codeFor(to) {
          const letters: Letter[] = await (await fetch(`${address}/control/outbox`)).json();
          return letters.findLast((letter) => letter.to === to && letter.code)?.code ?? '';
        },
      });
    },
    { auto: true },
  ],
});

export { expect };

export const wholeHome = homeLayout.map(({ key }) => key);

/** For journeys through the catalogue, in place of the application's screens. */
export const catalogue = { site: process.env.CATALOGUE_SITE ?? 'dist/catalogue' };

export async function openCatalogue(page: Page) {
  await page.goto('/');
  await page.getByRole('heading', { name: 'Components' }).waitFor();
}

type Device = {
  simulate(change: object): void;
  [control: string]: (...values: never[]) => unknown;
};

/** Sets what the device is like, now and over the next loads of the page. */
export async function simulate(page: Page, change: object) {
  const text = JSON.stringify(change);
  await page.addInitScript((value) => sessionStorage.setItem('simulated-device', value), text);
  if (page.url() !== 'about:blank')
    await page.evaluate(
      (value) => (globalThis as unknown as { device: Device }).device.simulate(JSON.parse(value)),
      text,
    );
}

/** Uses a control of the device's handle. */
export const device = (page: Page, control: string, ...values: unknown[]) =>
  page.evaluate(
    ([name, given]) =>
      (globalThis as unknown as { device: Device }).device[name as string]?.(...(given as never[])),
    [control, values] as const,
  );

export const offline = { type: 'none', isConnected: false, isInternetReachable: false };
export const online = { type: 'wifi', isConnected: true, isInternetReachable: true };

/** The demo member. */
export const ann = 'ann@example.com';

export const at = (page: Page, id: string) => page.getByTestId(id);
export const popup = (page: Page) => at(page, 'popup_options_message');
/** Whatever the popup's first button says. */
export const pressOk = (page: Page) => at(page, 'popup_confirm_button').click();

/** Types the wallet PIN as soon as it is asked for. */
export async function enterPin(page: Page, pin = '1234') {
  await expect(page.getByTestId(/pin_drawer$/)).toBeVisible();
  // For as long as it fades, a popup keeps the keys.
  await expect(popup(page)).toBeHidden();
  await page.keyboard.type(pin);
}

/** Gives the PIN without a connection, which moves no money. The drawer stays for another one once it's back. */
export async function payWhileOffline(page: Page, sandbox: Sandbox, payButton: Locator) {
  await simulate(page, { network: offline });
  await payButton.click();
  await enterPin(page);
  await expect(page.getByText('Your internet connection is unstable.')).toBeVisible();
  expect(await sandbox.ledger()).toEqual([]);
  await simulate(page, { network: online });
}

export const tab = (page: Page, key: string) => page.getByTestId(`bottom_tab_${key}`);
export const signInButton = (page: Page) =>
  page.getByTestId('auth-sign-in-screen_button_sign_in_button');

/** Fills the sign-in form. */
export async function enter(page: Page, email = ann, password = 'Passw0rd!') {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
}

/** Leads home from a payment's result, which stands until it could be read. */
export const leaveResult = (page: Page) =>
  expect(async () => {
    await page.keyboard.press('Escape');
    await expect(tab(page, 'home')).toBeVisible({ timeout: 1_000 });
  }).toPass();

/** Signs in through the form. */
export async function signIn(page: Page) {
  await enter(page);
  await signInButton(page).click();
}

/** Opens the application where nobody has to sign in. */
export async function asGuest(page: Page) {
  await page.goto('/');
  await signInButton(page).waitFor();
  await device(page, 'requireSignIn', false);
  await tab(page, 'home').waitFor();
}

/** Opens the application signed in, without going through the form. */
export async function signedIn(page: Page, email = ann) {
  await page.goto('/');
  await signInButton(page).waitFor();
  await device(page, 'signIn', email);
  await tab(page, 'home').waitFor();
}

export async function signOut(page: Page) {
  await tab(page, 'more').click();
  await page.getByTestId('more-screen_sign_out_button').click();
  await pressOk(page);
}

/** Money has moved exactly once, and the result on the screen says of it what the ledger says. */
export async function expectTrueResult(page: Page, sandbox: Sandbox): Promise<Movement> {
  const amount = await page.getByTestId(/^payment_(amount|status_value)$/).textContent();
  const [fee] = await page.getByTestId(/^payment_status(_invoice)?_fee_value$/).allTextContents();
  const truth = truthOf(await sandbox.ledger());
  expect(truth.amounts).toContain(amount);
  expect(fee).toBe(truth.fee);
  return truth.movement;
}
