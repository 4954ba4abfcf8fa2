import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import brands from '../../src/core/config/brands.json';

const settings = join(__dirname, '../../tenants');

const folders = new Map(
  readdirSync(settings).map((file) => [
    String(JSON.parse(readFileSync(join(settings, file), 'utf8')).X_TENANT),
    file.replace('.json', ''),
  ]),
);

/** The name that a tenant's files go by, from the value of X_TENANT. */
export const folderOf = (tenant: string) => folders.get(tenant) ?? 'ondalo';

export const colorOf = (tenant: string) =>
  (brands[tenant as keyof typeof brands] ?? brands.ondalo).primary;
