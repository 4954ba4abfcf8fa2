import { requireOptionalNativeModule } from 'expo';
import { Settings } from 'react-native';
import { os } from '../os';
import type { LegacyPreferences } from './types';

export type { LegacyPreferences };

type SharedPreferences = { read(file: string, key: string): Promise<string | null> };

async function readSetting(key: string): Promise<string | undefined> {
  const value: unknown = os() === 'ios' ? Settings.get(key) : undefined;
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}

export const legacyPreferences: LegacyPreferences = {
  async readFile(file, key) {
    const preferences = requireOptionalNativeModule<SharedPreferences>('LegacyPreferences');
    return (await preferences?.read(file, key)) ?? undefined;
  },
  readSetting,
  getEmail: () => readSetting('email'),
};
