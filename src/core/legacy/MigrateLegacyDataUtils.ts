import type { Action } from '@reduxjs/toolkit';
import { keyValueStore } from '@/platform/key-value';
import { legacyPreferences } from '@/platform/legacy-prefs';
import { logger } from '../logger/logger';
import {
  authSelectors,
  setPreviousBahamasCable,
  setPreviousCourtCaseNumber,
  setUsername,
  type AuthRoot,
} from '../session/authSlice';

type Store = { getState(): AuthRoot; dispatch(action: Action): unknown };

const imports = {
  username: {
    known: authSelectors.getUsername,
    remember: (username: string) => setUsername({ username }),
  },
  cableAccount: {
    known: authSelectors.getPreviousBahamasCable,
    remember: setPreviousBahamasCable,
  },
  courtCase: {
    known: authSelectors.getPreviousCourtCaseNumber,
    remember: setPreviousCourtCaseNumber,
  },
};

const isOverKey = 'legacy-preferences-over';

/** Takes a value over where the member has none yet, and once: what is forgotten later stays forgotten. */
function take(kind: keyof typeof imports, value: string | undefined, target: Store | undefined) {
  const { known, remember } = imports[kind];
  const isTakenKey = `${isOverKey}/${kind}`;
  if (!value || !target || [isOverKey, isTakenKey].some(keyValueStore.getBoolean)) return;
  keyValueStore.set(isTakenKey, true);
  if (!known(target.getState())) target.dispatch(remember(value));
}

const read = (value: Promise<string | undefined>, where: string) =>
  value.catch((error: Error) => {
    logger.error(`${where}.error:`, error.message);
    return undefined;
  });

/**
 * Offers again what the application's earlier generation remembered on this phone: its last sign-in
 * and biller numbers. The earlier stores are only read.
 */
export const MigrateLegacyDataUtils = {
  /** Their member is gone, and they are nobody else's. */
  leaveAlone: () => keyValueStore.set(isOverKey, true),

  async syncAndroidData(target?: Store) {
    const readFile = (file: string, key: string) =>
      read(legacyPreferences.readFile(file, key), 'getFieldValue');
    const [cableAccount, courtCase, username] = await Promise.all([
      readFile('bill_pay_pref', 'acccount_number'),
      readFile('bill_pay_pref', 'case_number'),
      readFile('norvan_preference_name', 'email'),
    ]);
    take('cableAccount', cableAccount, target);
    take('courtCase', courtCase, target);
    take('username', username, target);
  },
  async syncIOSUserEmail(target?: Store) {
    take('username', await read(legacyPreferences.getEmail(), 'getEmail'), target);
  },
  async syncIOSCourtPay(merchantId: number, target?: Store) {
    const value = read(legacyPreferences.readSetting(String(merchantId)), 'getFieldValue');
    take('courtCase', await value, target);
  },
  async syncIOSCableBahamasAccountNumber(merchantId: number, target?: Store) {
    const value = read(legacyPreferences.readSetting(String(merchantId)), 'getFieldValue');
    take('cableAccount', await value, target);
  },
};
