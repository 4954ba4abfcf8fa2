import {
  AppConfig,
  logger,
  promiseTimeoutResolveNull,
  secretsOf,
  type AuthState,
  type SessionSecrets,
} from '@/core';
import { os } from '@/platform/os';
import { inTurn } from '@/platform/inTurn';
import { secureStore } from '@/platform/secure-store';

const longestRead = 2_000;
const service = () => `${os() === 'ios' ? AppConfig.IOS_APP_ID : AppConfig.ANDROID_APP_ID}.session`;

/** The session's secrets. A store that fails or doesn't answer has none. */
export async function readSecrets(): Promise<SessionSecrets | undefined> {
  try {
    const credential = await promiseTimeoutResolveNull(longestRead, secureStore.get(service()));
    return credential ? (JSON.parse(credential.secret) as SessionSecrets) : undefined;
  } catch (error) {
    logger.warn('The session could not be read:', (error as Error).message);
    return undefined;
  }
}

// What the last run has left is not known: the first change is always written.
let written: string | undefined | null = null;
const inOrder = inTurn();

async function write(secret: string | undefined) {
  try {
    if (secret) await secureStore.set(service(), { account: 'session', secret });
    else await secureStore.remove(service());
  } catch (error) {
    logger.warn('The session could not be kept:', (error as Error).message);
  }
}

/** Keeps the session's secrets, in the order in which they changed. */
export function writeSecrets(auth: AuthState) {
  const secrets = secretsOf(auth);
  const secret = secrets && JSON.stringify(secrets);
  if (secret === written) return;
  written = secret;
  void inOrder(() => write(secret));
}
