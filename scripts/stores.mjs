// What the stores would get: the bundles of both platforms, which have to run, and for each tenant
// its checked settings with the native projects made from them.
import { cpSync, existsSync, mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import settings from './settings.cjs';
import { npx, offline, root, run } from './run.mjs';

function check({ code, output }, what) {
  console.log(`${code ? '✗' : '✓'} ${what}`);
  if (!code) return;
  console.log(output);
  process.exit(1);
}

/** A copy of what git holds: the native projects are made there and never in the repository. */
async function copyFor(tenant) {
  const folder = join(root, 'build', 'stores', tenant);
  rmSync(folder, { recursive: true, force: true });
  const { output } = await run('git', ['ls-files']);
  for (const file of output.trim().split('\n'))
    if (existsSync(join(root, file))) {
      mkdirSync(join(folder, file, '..'), { recursive: true });
      cpSync(join(root, file), join(folder, file));
    }
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  return folder;
}

const bundle = (platform, folder, ...options) =>
  npx(['expo', 'export', '-p', platform, '--output-dir', folder, ...options], { env: offline });

for (const platform of ['android', 'ios']) {
  check(await bundle(platform, `dist/${platform}`), `${platform} bundle`);
  const readable = `build/readable/${platform}`;
  check(await bundle(platform, readable, '--no-bytecode', '--no-minify'), `${platform}: readable`);
  check(await run('node', ['scripts/runAsPhone.mjs', readable]), `${platform}: runs`);
}

for (const tenant of settings.tenants()) {
  const env = { ...offline, TENANT: tenant };
  const cwd = await copyFor(tenant);
  const made = await npx(['expo', 'prebuild', '--no-install'], { env, cwd });
  // What they can't take up of `app.config.ts` is only told.
  if (made.output.includes('»')) made.code = 1;
  check(made, `${tenant}: native projects`);
}
