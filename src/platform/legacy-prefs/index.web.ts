import type { LegacyPreferences } from './types';

export type { LegacyPreferences };

/** No earlier generation of the application ran in a browser. */
export const legacyPreferences: LegacyPreferences = {
  readFile: async () => undefined,
  readSetting: async () => undefined,
  getEmail: async () => undefined,
};
