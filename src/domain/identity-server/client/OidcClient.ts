import { serverNow } from '@/platform/clock';
import { prepareEndSession } from '../requests/endSession';
import { identifyAuthenticationRequest } from '../requests/identifyFlow';
import {
  getClientCredentials,
  requestRegistration,
  type ClientMetadata,
} from '../requests/registration';
import { requestRenewal } from '../requests/tokenRequests';
import { buildRequestForm, buildRequestUrl, readRedirect } from '../requests/UrlCodec';
import { Token, type TokenAnswer } from '../tokens/Token';
import { clearStaleState, takeState, type AuthorizationState } from './AuthorizationState';
import { Config, type Settings } from './Config';
import { AUTHORIZATION_FLOWS } from './constants';
import { failure, Log } from './Log';
import { StateStore } from './StateStore';
import { restoreClientConfiguration, storeClientConfiguration } from './storedConfig';

/** Signs people in at a service that speaks OpenID Connect, keeps their tokens, and signs them out there. */
export class OidcClient {
  private static current?: OidcClient;
  readonly config: Config;
  private giveUp = (_reason: Error) => {};
  private logins = 0;

  constructor(given: Config | Settings) {
    this.config = given instanceof Config ? given : new Config(given);
  }

  /** Opens the login page, and ends with the tokens of whoever signs in there. A newer one takes its place. */
  async authorize(): Promise<Token> {
    const own = (this.logins += 1);
    const isNewest = () => own === this.logins;
    this.giveUp(new Error('Another login took its place'));
    const givenUp = new Promise<never>((_resolve, reject) => (this.giveUp = reject));
    givenUp.catch(() => undefined);
    const { authorizationGrant, response_type } = this.config;
    identifyAuthenticationRequest({ response_type });
    const request = await authorizationGrant.prepare();
    this.store();
    const reached = await Promise.race([authorizationGrant.request(request, isNewest), givenUp]);
    return this.handleRedirect(reached, isNewest);
  }

  /** Takes the tokens from where a login page has led to, once. */
  async handleRedirect(address: string, isWanted = () => true): Promise<Token> {
    const answer = readRedirect(address);
    const state = await takeState(this.config.stateStore, answer.state);
    if (state.authorization_flow === AUTHORIZATION_FLOWS.IMPLICIT)
      return this.handleTokenResponse(state, answer, isWanted);
    if (!answer.code) throw failure('AuthorizationCodeResponse does not contain code');
    const { text } = await this.config.accessTokenGrant.request(answer.code);
    return this.handleTokenResponse(state, JSON.parse(text) as TokenAnswer, isWanted);
  }

  private async handleTokenResponse(
    state: AuthorizationState,
    answer: TokenAnswer,
    isWanted: () => boolean,
  ) {
    const { validator } = this.config;
    const token = await validator.validateAuthorizationResponse(state, Token.fromAnswer(answer));
    if (!isWanted()) throw failure('Another login took its place');
    await this.storeToken(token).catch((error: Error) =>
      Log.error('The token could not be stored:', error.message),
    );
    return token;
  }

  /** Trades a refresh token for new tokens: the one given, else the one that is held. */
  async refresh(refreshToken?: string): Promise<Token> {
    const held = await this.getToken();
    const spent = refreshToken ?? held?.refresh_token;
    if (!spent) throw failure('Client.refresh no access token to refresh.');
    const { text } = await requestRenewal(this.config, spent);
    const before = held?.refresh_token === spent ? held : new Token({ refresh_token: spent });
    const answer = Token.fromAnswer(JSON.parse(text) as TokenAnswer);
    const token = this.config.validator.validateRefreshResponse(before, answer);
    // Whoever has left meanwhile stays out, and whoever has come since stays.
    if ((await this.getToken())?.access_token !== held?.access_token)
      throw failure('The session ended while it was renewed');
    await this.storeToken(token);
    return token;
  }

  /** Signs the owner of an identity token out at the service. A service that is down has ended nothing. */
  async endSession(idToken: string): Promise<void> {
    const { address, form } = await prepareEndSession(this.config, idToken);
    const { status } = await this.config.requestService.formRequest(
      address,
      buildRequestForm(form),
    );
    // What it refuses is over there already.
    if (status >= 500) throw failure(`The service answered ${status}`);
    // Somebody else may have signed in meanwhile.
    if ((await this.getToken())?.id_token === idToken) await this.removeToken();
  }

  /** The address of a page that signs the owner of an identity token out. */
  async getLogoutUrl(idToken: string): Promise<string> {
    const { address, form } = await prepareEndSession(this.config, idToken);
    return buildRequestUrl(address, form);
  }

  /** Makes the application known to the service, unless it still is. */
  async register(options: ClientMetadata): Promise<void> {
    const { config } = this;
    if (config.registration_info && !this.isClientExpired()) return;
    const registered = await requestRegistration(config, options);
    Object.assign(config, getClientCredentials(registered), { registration_info: registered });
  }

  /** Whether the application has to make itself known again. One that came with its name never has to. */
  isClientExpired(): boolean {
    const { client_secret_expires_at: end } = this.config.registration_info ?? {};
    return !!end && end < serverNow() / 1_000;
  }

  private get tokenKey(): string {
    return encodeURI(`at:${this.config.authority}`);
  }

  async storeToken(token: Token): Promise<void> {
    const { keepsRefreshToken, stateStore } = this.config;
    const kept = keepsRefreshToken ? token : new Token({ ...token, refresh_token: undefined });
    await stateStore.set(this.tokenKey, kept.toStorageString());
  }

  async getToken(): Promise<Token | undefined> {
    const text = await this.config.stateStore.get(this.tokenKey);
    return text ? Token.fromStorageString(text) : undefined;
  }

  removeToken = () => this.config.stateStore.remove(this.tokenKey);

  clearStaleState = (store = this.config.stateStore) =>
    clearStaleState(store, this.config.staleStateAge);

  /** Makes this the client that `restore` gives. */
  store() {
    OidcClient.current = this;
  }

  static restore(): OidcClient {
    if (!this.current) throw failure('Client.restore no client in global namespace.');
    return this.current;
  }

  storePersistent = () => storeClientConfiguration(this.config.stateStore, this.config);

  /** Makes a client of the settings that another has stored. */
  static async restoreFromPersistent(given: Settings): Promise<OidcClient> {
    return new OidcClient(await restoreClientConfiguration(new StateStore(given.storage), given));
  }
}
