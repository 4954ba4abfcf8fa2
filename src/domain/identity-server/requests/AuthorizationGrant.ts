import { newState, random, type AuthorizationState } from '../client/AuthorizationState';
import type { Config } from '../client/Config';
import { AUTHORIZATION_FLOWS, type AuthorizationFlow } from '../client/constants';
import { failure } from '../client/Log';
import { navigate } from './RedirectNavigator';
import { buildRequestUrl, type Parameters } from './UrlCodec';

export type AuthorizationRequest = { url: string; state: AuthorizationState };

/** Asks a service who somebody is: on its login page, which leads back with a code. */
export class AuthorizationCodeGrant {
  protected readonly flow: AuthorizationFlow = AUTHORIZATION_FLOWS.AUTHORIZATION_CODE;

  constructor(protected readonly config: Config) {}

  protected responseType(): string {
    return 'code';
  }

  /** What the answer has to name. Some services leave it out, and are asked without it. */
  protected newNonce(): string | undefined {
    return random();
  }

  /** Makes the address of the login page, and what is to be remembered of it. */
  async prepare(): Promise<AuthorizationRequest> {
    const { config } = this;
    const endpoint = await config.metadataService.getAuthorizationEndpoint();
    const parameters: Parameters = {
      response_type: this.responseType(),
      redirect_uri: config.redirect_uri,
      client_id: config.client_id,
      scope: config.scope,
      display: config.display,
      prompt: config.prompt,
      max_age: config.max_age,
      ui_locales: config.ui_locales,
      acr_values: config.acr_values,
      resource: config.resource,
      ...config.extraQueryParams,
    };
    if (!parameters.redirect_uri) throw failure('_redirect_uri');
    if (!parameters.scope) throw failure('scope');
    const { authority, client_id } = config;
    const state = newState(this.flow, { nonce: this.newNonce(), authority, client_id });
    const url = buildRequestUrl(endpoint, { ...parameters, nonce: state.nonce, state: state.id });
    return { url, state };
  }

  /** Opens the login page, if it still is wanted then. Gives the address that it leads back to. */
  async request({ url, state }: AuthorizationRequest, isWanted = () => true): Promise<string> {
    try {
      await this.config.stateStore.set(state.id, JSON.stringify(state));
      if (!isWanted()) throw new Error('Another login took its place');
      return await navigate(url, this.config);
    } catch (cause) {
      // What stands behind "?" is nobody else's.
      throw failure(`Navigating to ${url.split('?')[0]} failed.`, cause);
    }
  }
}

/** Has the login page lead back with the tokens themselves. */
export class ImplicitGrant extends AuthorizationCodeGrant {
  protected override readonly flow = AUTHORIZATION_FLOWS.IMPLICIT;

  protected override responseType(): string {
    return this.config.response_type;
  }
}
