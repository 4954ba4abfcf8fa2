import { statusCodeOf, type Outcome } from '@/api';
import { convertToNumberSafely, type LoginInformation } from '@/core';
import type { Claims } from '@/domain/identity-server/tokens/parseJwt';
import type { Token } from '@/domain/identity-server/tokens/Token';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { Biometrics } from '@/features/biometrics/offers';
import { loginSessionViaWSO2TokenCase, type openSession } from '@/features/sign-in/offers';
import { joinPlatform } from './webSignInCases';

type Open = typeof openSession;

/**
 * The identity server names a member by tenant and e-mail address, "ONDALO/ann@example.com", and may say behind
 * that where it keeps them.
 */
export const emailOf = ({ sub = '' }: Claims): string =>
  /^[^@]+@[^@]+/.exec(sub.slice(sub.lastIndexOf('/') + 1))?.[0] ?? '';

async function join(email: string, { access_token = '', profile = {} }: Token, open: Open) {
  const joined = await joinPlatform({ username: email, wso2Token: access_token });
  if (joined.kind !== 'accepted') return joined;
  const { token, fullName, loginExpiry, userId, nvUserId } = joined.result ?? {};
  const session = { token, fullName, loginExpiry } as LoginInformation;

  async function askForRecord(): Promise<Outcome<object | null | undefined>> {
    const outcome = await getProfileDetails({ userId: convertToNumberSafely(nvUserId) || -1 });
    if (outcome.kind !== 'accepted' || !outcome.result) return outcome;
    const { fname, lname, phonenumber, kycStatus, plim, ...record } = outcome.result;
    const result = {
      ...record,
      userId,
      fkPlim: plim?.idPlims,
      fname: fname || profile.given_name,
      lname: lname || profile.family_name,
      phoneNumber: phonenumber,
      status: kycStatus ?? undefined,
    };
    return { ...outcome, result };
  }
  const opened = await open(session, email, { isNew: true, askForRecord });
  // It's offered with the first sign-in that leaves a key for it.
  if (opened.kind === 'accepted') Biometrics.userBiometricRequestStatus = 'none';
  return opened;
}

/** Opens the application's session for whom the identity server has signed in. */
export async function enter(tokens: Token, open: Open): Promise<Outcome<unknown>> {
  const { access_token: token = '', refresh_token: refreshToken, profile = {} } = tokens;
  const email = emailOf(profile);
  const session = await loginSessionViaWSO2TokenCase({ email, token });
  if (statusCodeOf(session) === 'user_not_exist') return join(email, tokens, open);
  if (session.kind !== 'accepted') return session;
  return open({ ...(session.result as LoginInformation), refreshToken }, email);
}
