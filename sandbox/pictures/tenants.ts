import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { tenants } from '../../scripts/settings.cjs';
import { folderOf as pathOf, readColors } from '../../scripts/tenantFolder.cjs';

const settingsOf = (tenant: string) =>
  JSON.parse(readFileSync(join(__dirname, '../../tenants', `${tenant}.json`), 'utf8'));

const folders = new Map(tenants().map((tenant) => [String(settingsOf(tenant).X_TENANT), tenant]));

/** The name that a tenant's files go by, from the value of X_TENANT. */
export const folderOf = (tenant: string) => folders.get(tenant) ?? 'ondalo';

export const colorOf = (tenant: string): string => readColors(pathOf(folderOf(tenant))).primary;
