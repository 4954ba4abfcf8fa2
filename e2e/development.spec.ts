import { spawn, type ChildProcess } from 'node:child_process';
import { expect, signInButton, test } from './journey';

let program: ChildProcess;

test.afterEach(() => {
  try {
    program.removeAllListeners();
    // With all that it has started.
    process.kill(-program.pid!, 'SIGKILL');
  } catch {
    // It has ended by itself.
  }
});

test('"npm start" leads to the sign-in', async ({ page }) => {
  // The whole application is bundled for it, on a new machine with nothing kept from before.
  test.slow();
  // Below those that systems give to whoever connects to something.
  const port = 20_000 + 2 * (process.pid % 6_000);
  program = spawn('node', ['scripts/start.mjs'], {
    env: { ...process.env, PORT: `${port}`, SANDBOX_PORT: `${port + 1}` },
    stdio: ['ignore', 'inherit', 'inherit'],
    detached: true,
  });
  const fault = new Promise<never>((_, reject) => {
    program.on('exit', (code) => reject(new Error(`It has ended with ${code}`)));
    page.on('pageerror', reject);
    page.on('response', (answer) => {
      const isRefused = answer.status() >= 500 && answer.url().includes('.bundle?');
      if (isRefused) reject(new Error(`Not bundled: ${answer.url()}`));
    });
  });
  async function open() {
    await expect(() => page.goto(`http://localhost:${port}`)).toPass();
    await expect(page.locator('script[src*=".bundle?"]')).toBeAttached();
    await signInButton(page).waitFor();
  }
  await Promise.race([open(), fault]);
});
