import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** What Expo's tools need to stay off the network, and to build what tests and people can steer. */
export const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
export const steerable = {
  ...offline,
  DEVICE_HANDLE: '1',
  SETTING_ENV: 'development',
  TENANT: process.env.TENANT || 'ondalo',
};

/** The same with the sandbox at an address: at the site's own when that is left out. */
export const withSandbox = (address = '') => ({
  ...steerable,
  SETTING_GRAPHQL_URL: `${address}/graphql`,
  SETTING_OIDC_AUTHORITY: `${address}/oauth2/token`,
  SETTING_RECAPTCHA_SCRIPT_URL: `${address}/captcha/api.js`,
});

/** Runs a command and gives its exit code with all that it printed. */
export function run(command, args, { env = {}, isShown = false, cwd = root } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: isShown ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout?.on('data', (chunk) => (output += chunk));
    child.stderr?.on('data', (chunk) => (output += chunk));
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

export const npx = (args, options) => run('npx', ['--no-install', ...args], options);
