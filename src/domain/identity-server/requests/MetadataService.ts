import type { Config } from '../client/Config';
import { failure, Log } from '../client/Log';
import type { Jwk } from '../tokens/keys';

type Member =
  | 'issuer'
  | 'authorization_endpoint'
  | 'userinfo_endpoint'
  | 'token_endpoint'
  | 'registration_endpoint'
  | 'check_session_iframe'
  | 'end_session_endpoint'
  | 'revocation_endpoint'
  | 'jwks_uri';

/** What a service says of itself. */
export type Metadata = { readonly [Name in Member]?: string };

const wellKnown = '.well-known/openid-configuration';

/** Finds a service's addresses and keys. It is asked about its addresses until it has answered, and then no more. */
export class MetadataService {
  constructor(private readonly config: Config) {}

  /** Where the service describes itself. */
  get metadataUrl(): string | undefined {
    const { authority, metadataUrl } = this.config;
    if (metadataUrl || !authority || authority.includes(wellKnown)) return metadataUrl || authority;
    return `${authority.replace(/\/$/, '')}/${wellKnown}`;
  }

  async getMetadata(): Promise<Metadata> {
    const { config, metadataUrl } = this;
    if (config.metadata) return config.metadata;
    if (!metadataUrl) throw failure('No authority or metadataUrl configured on config');
    config.metadata = (await config.requestService.getJson(metadataUrl)) as Metadata;
    return config.metadata;
  }

  private async find(name: Member): Promise<string | undefined> {
    const found = (await this.getMetadata())[name];
    if (found === undefined) Log.warn('Metadata does not contain optional property', name);
    return found;
  }

  private async require(name: Member): Promise<string> {
    const found = (await this.getMetadata())[name];
    if (found === undefined) throw failure(`Metadata does not contain property ${name}`);
    return found;
  }

  getIssuer = () => this.require('issuer');
  getAuthorizationEndpoint = () => this.require('authorization_endpoint');
  getUserInfoEndpoint = () => this.require('userinfo_endpoint');
  getRegistrationEndpoint = () => this.require('registration_endpoint');
  getTokenEndpoint = () => this.find('token_endpoint');
  getCheckSessionIframe = () => this.find('check_session_iframe');
  getEndSessionEndpoint = () => this.find('end_session_endpoint');
  getRevocationEndpoint = () => this.find('revocation_endpoint');

  /**
   * The keys that the service signs with today, unless the configuration names them: it changes them, and a
   * phone may run the application for weeks.
   */
  async getSigningKeys(): Promise<Jwk[]> {
    const { requestService, signingKeys } = this.config;
    if (signingKeys) return signingKeys;
    const address = await this.require('jwks_uri');
    const { keys } = (await requestService.getJson(address)) as { keys?: Jwk[] };
    if (!Array.isArray(keys)) throw failure('Missing keys on keyset');
    return keys;
  }
}
