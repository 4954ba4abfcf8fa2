import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Loads every module of a folder and of those within it, so that no list has to name them. */
export const modulesIn = (folder: string): object[] =>
  readdirSync(join(__dirname, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /^[^.]+\.ts$/.test(file))
    .map((file) => require(join(__dirname, folder, file)));
