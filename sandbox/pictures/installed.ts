import { readFileSync } from 'node:fs';

/** A drawing of an installed package. Scripts that load the sandbox get its path with a query behind it. */
export const installed = (file: string) =>
  readFileSync(require.resolve(file).replace(/\?.*/, ''), 'utf8');
