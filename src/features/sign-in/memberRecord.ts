import type { AccountInfo, LoginInformation } from '@/core';

/** What a member's record from the server may carry and this application never keeps. */
const credentials = ['password', 'passPing', 'walletPin', 'chatPassword', 'apiKey'];
const ids = ['idUsers', 'fkPlim', 'userId', 'merchantId'] as const;

/** The member's record for the profile, whichever way the member signed in. `known` is the one before. */
export function toAccountInfo(
  record: object,
  session: LoginInformation,
  known?: AccountInfo,
): AccountInfo {
  const account: AccountInfo = Object.fromEntries(
    Object.entries(record).filter(([field]) => !credentials.includes(field)),
  );
  for (const id of ids) if (account[id] != null) account[id] = Number(account[id]);
  const status = account.status ?? known?.status ?? 'LV1';
  return { ...known, ...account, status, sessionID: session.sessionID ?? '' };
}

/** Who is about to join, as registration takes it. */
export const createNewUser = (
  email: string,
  firstName: string,
  lastName: string,
  name: string,
  phoneNumber: string,
) => ({ email, firstName, lastName, name, phoneNumber });
