import type { Config } from '../client/Config';
import { failure } from '../client/Log';
import type { HttpAnswer } from './RequestService';
import { buildRequestForm, type Parameters } from './UrlCodec';

async function post({ metadataService, requestService }: Config, form: Parameters) {
  const address = await metadataService.getTokenEndpoint();
  return requestService.formRequest(address, buildRequestForm(form));
}

/** Trades the login page's code for tokens. */
export class AccessTokenGrant {
  constructor(protected readonly config: Config) {}

  async request(code: string): Promise<HttpAnswer> {
    const { client_secret, redirect_uri, client_id } = this.config;
    const grant_type = 'authorization_code';
    return post(this.config, { grant_type, code, client_secret, redirect_uri, client_id });
  }
}

/** Trades a refresh token for new ones. */
export async function requestRenewal(config: Config, refresh_token: string): Promise<HttpAnswer> {
  if (!refresh_token) throw failure('refresh_token');
  const { client_id, client_secret, scope } = config;
  const grant_type = 'refresh_token';
  return post(config, { grant_type, client_id, client_secret, refresh_token, scope });
}
