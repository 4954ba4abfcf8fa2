import type { AuthorizationState } from '../client/AuthorizationState';
import type { Config } from '../client/Config';
import { AUTHORIZATION_FLOWS } from '../client/constants';
import { failure } from '../client/Log';
import { ErrorResponse, type ErrorAnswer } from '../requests/ErrorResponse';
import { getClaims } from '../requests/userInfo';
import type { Jwk } from './keys';
import { mergeClaims } from './mergeClaims';
import { parseJwt, type Claims } from './parseJwt';
import { Token } from './Token';

// Heavy, and needed when somebody has signed in.
const jose = async () => (await import('./JoseUtil')).JoseUtil;

const protocolClaims = ['nonce', 'at_hash', 'iat', 'nbf', 'exp', 'aud', 'iss', 'c_hash'];

/** What a renewal may not change: else it would turn one member into another. */
const lastingClaims = ['iss', 'sub', 'aud', 'auth_time', 'azp'];

function readIdToken(token = '') {
  const parsed = parseJwt(token);
  if (!parsed) throw failure('Failed to parse id_token');
  return parsed;
}

function keyFor({ kid, alg }: Record<string, unknown>, keys: Jwk[]): Jwk {
  const kind = String(alg).startsWith('ES') ? 'EC' : 'RSA';
  const fitting = keys.filter(
    ({ use = 'sig', ...key }) => use === 'sig' && (kid ? key.kid === kid : key.kty === kind),
  );
  if (!kid && fitting.length > 1)
    throw failure('No kid found in id_token and more than one key found in metadata');
  if (!fitting[0]) throw failure('No key matching kid or alg found in signing keys');
  return fitting[0];
}

/** Finds out whether an answer is true, and what it says of the member. */
export class ResponseValidator {
  constructor(protected readonly config: Config) {}

  /** Checks the tokens that a login page has led to. Gives them with the member's profile. */
  async validateAuthorizationResponse(state: AuthorizationState, answer: Token): Promise<Token> {
    this.checkAnswer(state, answer);
    const profile = await this.checkTokens(state, answer);
    return this.processClaims(new Token({ ...answer, state: undefined, profile }));
  }

  private checkAnswer(state: AuthorizationState, answer: Token) {
    const { config } = this;
    const hasCode = state.authorization_flow === AUTHORIZATION_FLOWS.AUTHORIZATION_CODE;
    if (!hasCode && state.id !== answer.state) throw failure('State does not match');
    if (!state.client_id) throw failure('No client_id on state');
    if (!state.authority) throw failure('No authority on state');
    config.authority ||= state.authority;
    if (config.authority !== state.authority)
      throw failure('authority mismatch on config vs. authorization state');
    config.client_id ||= state.client_id;
    if (config.client_id !== state.client_id)
      throw failure('client_id mismatch on config vs. authorization state');
    if (answer.error) throw new ErrorResponse(answer);
    if (state.nonce && !answer.id_token) throw failure('No id_token in response');
    if (!state.nonce && answer.id_token) throw failure('Unexpected id_token in response');
    if (hasCode && !answer.access_token) throw failure('No access_token in response');
  }

  private async checkTokens(state: AuthorizationState, answer: Token): Promise<Claims | undefined> {
    if (!answer.id_token) return undefined;
    const claims = await this.checkIdToken(state, answer.id_token);
    if (answer.access_token) await this.checkAccessToken(state, claims, answer);
    return claims;
  }

  /** It answers this login page, comes from this service, and is meant for this application and for now. */
  private async checkIdToken({ nonce, client_id }: AuthorizationState, token: string) {
    const { clockSkew, metadataService } = this.config;
    if (!nonce) throw failure('No nonce on state');
    const { header, payload } = readIdToken(token);
    if (payload.nonce !== nonce) throw failure('Invalid nonce in id_token');
    const issuer = await metadataService.getIssuer();
    const keys = await metadataService.getSigningKeys();
    if (!keys.length) throw failure('No signing keys from metadata');
    const key = keyFor(header, keys);
    await (await jose()).validateJwt(token, key, issuer, client_id, clockSkew);
    // Others may be named beside this application, but it has to be the one that asked.
    const { azp, sub } = payload;
    if (azp !== undefined && azp !== client_id) throw failure(`Invalid azp in token: ${azp}`);
    if (!sub || typeof sub !== 'string') throw failure('No sub present in id_token');
    return payload;
  }

  /** It belongs to the identity token that came with it. */
  private async checkAccessToken(
    { authorization_flow }: AuthorizationState,
    { at_hash }: Claims,
    { access_token = '', id_token }: Token,
  ) {
    if (at_hash === undefined) {
      // Who brings a code to the service gets both from its own hands.
      if (authorization_flow === AUTHORIZATION_FLOWS.AUTHORIZATION_CODE) return;
      throw failure('No at_hash in id_token');
    }
    const { alg } = readIdToken(id_token).header;
    const [bits] = /(256|384|512)$/.exec(String(alg)) ?? [];
    if (!bits) throw failure(`Unsupported alg: ${alg}`);
    const { hashString, hexToBase64Url } = await jose();
    const digest = hashString(access_token, `sha${bits}`) ?? '';
    if (at_hash !== hexToBase64Url(digest.slice(0, digest.length / 2)))
      throw failure('Failed to validate at_hash');
  }

  /** Adds what the service tells of the member besides. */
  protected async processClaims(answer: Token): Promise<Token> {
    const { filterProtocolClaims, loadUserInfo } = this.config;
    if (!answer.isOpenIdConnect) return answer;
    let profile: Claims = answer.profile ?? {};
    if (filterProtocolClaims)
      profile = Object.fromEntries(
        Object.entries(profile).filter(([name]) => !protocolClaims.includes(name)),
      );
    if (loadUserInfo && answer.access_token) {
      const more = await getClaims(this.config, answer.access_token);
      if (more.sub !== profile.sub)
        throw failure('sub from user info endpoint does not match sub in access_token');
      profile = this.mergeClaims(profile, more);
    }
    return new Token({ ...answer, profile });
  }

  protected mergeClaims(claims: Claims, more: Claims): Claims {
    return mergeClaims(claims, more);
  }

  /** Lays a renewal over what it renews, where that is known. An error is no renewal. */
  validateRefreshResponse(held: Token | undefined, answer: Token): Token {
    if (answer.error) throw new ErrorResponse(answer);
    if (!answer.access_token)
      throw failure(
        'ResponseValidator.validateRefreshResponse no access_token in refresh response.',
      );
    if (held?.id_token && answer.id_token)
      this.compareIdToken(readIdToken(held.id_token).payload, readIdToken(answer.id_token).payload);
    const renewed = Object.entries(answer).filter(([, value]) => value !== undefined);
    return new Token({ ...held, ...Object.fromEntries(renewed) });
  }

  private compareIdToken(held: Claims, claims: Claims) {
    for (const name of lastingClaims) {
      if (JSON.stringify(held[name]) === JSON.stringify(claims[name])) continue;
      // Who somebody is stands in no report.
      const values = name === 'sub' ? '' : `(${held[name]} !== ${claims[name]})`;
      throw failure(
        `ResponseValidator.compareIdToken ${name} mismatch \n${' '.repeat(16)}${values}`.trimEnd(),
      );
    }
  }

  /** Checks what a sign-out page has led to. */
  validateSignoutResponse<Answer extends ErrorAnswer>(state: { id: string }, answer: Answer) {
    if (state.id !== answer.state) throw failure('State does not match');
    if (answer.error) throw new ErrorResponse(answer);
    return { ...answer, state: undefined };
  }
}
