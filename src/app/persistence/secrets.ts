import { AppConfig, logger, secretsOf, type AuthState, type SessionSecrets } from '@/core';
import { os } from '@/platform/os';
import { inTurn } from '@/platform/inTurn';
import { secureStore } from '@/platform/secure-store';

const service = () => `${os() === 'ios' ? AppConfig.IOS_APP_ID : AppConfig.ANDROID_APP_ID}.session`;

/** The session's secrets. A store that fails tells its caller: it may have some. */
export async function readSecrets(): Promise<SessionSecrets | undefined> {
  try {
    const credential = await secureStore.get(service());
    return (credential && (JSON.parse(credential.secret) as SessionSecrets | null)) ?? undefined;
  } catch (error) {
    // The store has answered: what can't be read is none.
    if (error instanceof SyntaxError) return undefined;
    throw error;
  }
}

/** Whether there is a session whose secrets the device hasn't given yet. */
export const areSecretsToCome = (auth: AuthState) =>
  !!auth.profileToCome || (auth.isLoggedIn && !secretsOf(auth));

// What the last run has left is not known: the first change is always written.
let written: string | undefined | null = null;
const inOrder = inTurn();

async function write(secret: string | undefined) {
  try {
    if (secret) await secureStore.set(service(), { account: 'session', secret });
    else await secureStore.remove(service());
  } catch (error) {
    logger.warn('The session could not be kept:', (error as Error).message);
    // With the next change, or when the application leaves the front.
    if (written === secret) written = null;
  }
}

/** Keeps the session's secrets, in the order in which they changed. Those that are still to be read stay. */
export function writeSecrets(auth: AuthState) {
  if (areSecretsToCome(auth)) return;
  const secrets = secretsOf(auth);
  const secret = secrets && JSON.stringify(secrets);
  if (secret === written) return;
  written = secret;
  void inOrder(() => write(secret));
}

/** Settles when what was last to be kept has been. */
export const secretsWritten = () => inOrder(() => Promise.resolve());
