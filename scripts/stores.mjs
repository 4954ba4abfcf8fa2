// What the stores would get: for each tenant, or the one that TENANT names, its checked settings with the
// native projects made from them, and the bundles of both platforms, which have to run.
import { cpSync, existsSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import settings from './settings.cjs';
import { npx, offline, root, run } from './run.mjs';

function check({ code, output }, what) {
  console.log(`${code ? '✗' : '✓'} ${what}`);
  if (code) throw new Error(output);
}

/** A copy of the project, with what isn't committed yet: native projects are never made in the repository. */
async function copyFor(tenant) {
  const folder = join(root, 'build', 'stores', tenant);
  rmSync(folder, { recursive: true, force: true });
  const { output } = await run('git', ['ls-files', '-co', '--exclude-standard']);
  for (const file of output.trim().split('\n'))
    if (existsSync(join(root, file))) {
      mkdirSync(join(folder, file, '..'), { recursive: true });
      cpSync(join(root, file), join(folder, file));
    }
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  return folder;
}

/** As Xcode and Gradle do it, which know nothing of the environment that made the native projects. */
const bundle = (cwd, platform, folder, ...options) =>
  npx(['expo', 'export', '-p', platform, '--output-dir', folder, ...options], {
    env: { ...offline, TENANT: '' },
    cwd,
  });

const makeNative = (cwd, env) =>
  npx(['expo', 'prebuild', '--no-install'], { env: { ...offline, ...env }, cwd });

/** What an operator's Firebase project gives, which brings the crash reports along. */
function firebaseFiles(cwd) {
  writeFileSync(join(cwd, 'google-services.json'), '{}');
  writeFileSync(join(cwd, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');
  return {
    GOOGLE_SERVICES_FILE: 'google-services.json',
    GOOGLE_SERVICE_INFO_FILE: 'GoogleService-Info.plist',
  };
}

async function tryAll() {
  const { TENANT } = process.env;
  const asked = TENANT ? [TENANT] : settings.tenants();
  const folders = [];
  for (const tenant of asked) {
    const cwd = await copyFor(tenant);
    for (const [what, env] of [
      ['with crash reports', firebaseFiles(cwd)],
      ['native projects', {}],
    ]) {
      // Made again, a project would keep what it was made with before.
      for (const system of ['android', 'ios'])
        rmSync(join(cwd, system), { recursive: true, force: true });
      const result = await makeNative(cwd, { TENANT: tenant, ...env });
      // What they can't take up of `app.config.ts` is only told.
      if (result.output.includes('»')) result.code = 1;
      check(result, `${tenant}: ${what}`);
    }
    folders.push(cwd);
  }

  // The tenants' bundles differ in their settings alone.
  const [cwd] = folders;
  for (const platform of ['android', 'ios']) {
    check(await bundle(cwd, platform, `dist/${platform}`), `${asked[0]}: ${platform} bundle`);
    const readable = `dist/readable-${platform}`;
    const plain = await bundle(cwd, platform, readable, '--no-bytecode', '--no-minify');
    check(plain, `${platform}: readable`);
    check(await run('node', ['scripts/runAsPhone.mjs', readable], { cwd }), `${platform}: runs`);
  }
}

await tryAll().catch(({ message }) => {
  console.log(message);
  // A long output is still on its way where a pipe reads it.
  process.exitCode = 1;
});
