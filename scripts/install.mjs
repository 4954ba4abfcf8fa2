import { createHash } from 'node:crypto';
import { existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, run } from './run.mjs';

const mark = join(root, 'node_modules', '.installed');

/** The list of packages, and what is mended in them. */
function describeWanted() {
  const wanted = createHash('sha1');
  const patches = readdirSync(join(root, 'patches')).toSorted();
  for (const file of ['package-lock.json', ...patches.map((name) => join('patches', name))])
    wanted.update(file).update(readFileSync(join(root, file)));
  return wanted.digest('hex');
}

/** Installs the packages when there are none yet, or when any of them is to be another. */
export async function install() {
  const wanted = describeWanted();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  console.log('Installing packages …');
  const { code } = await run('npm', ['ci', '--no-audit', '--no-fund'], { isShown: true });
  if (code) process.exit(code);
  writeFileSync(mark, wanted);
}
