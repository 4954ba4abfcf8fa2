import { AuthorizationCodeGrant, ImplicitGrant } from '../requests/AuthorizationGrant';
import { MetadataService, type Metadata } from '../requests/MetadataService';
import type { RegistrationInfo } from '../requests/registration';
import { RequestService } from '../requests/RequestService';
import { AccessTokenGrant } from '../requests/tokenRequests';
import type { Parameters } from '../requests/UrlCodec';
import type { Jwk } from '../tokens/keys';
import { ResponseValidator } from '../tokens/ResponseValidator';
import { BROWSER_TYPES, type BrowserType } from './constants';
import { failure } from './Log';
import { StateStore, type Storage } from './StateStore';

/** What a client knows of the service that it speaks to. Whatever isn't given keeps its default. */
class Values {
  private service?: string;
  /** The service's address, below which it describes itself, unless `metadataUrl` says where. It stays. */
  get authority(): string | undefined {
    return this.service;
  }
  set authority(address: string | undefined) {
    if (this.service) throw failure('authority has already been assigned.');
    this.service = address;
  }
  metadataUrl?: string;
  /** Given, the service isn't asked for it. */
  metadata?: Metadata;
  signingKeys?: Jwk[];

  client_id?: string;
  client_secret?: string;
  registration_info?: RegistrationInfo;
  response_type = 'id_token';
  scope = 'openid';
  redirect_uri?: string;
  post_logout_redirect_uri?: string;
  prompt?: string;
  display?: string;
  /** Seconds after which the service asks for the password again. */
  max_age?: string;
  ui_locales?: string;
  acr_values?: string;
  resource?: string;
  extraQueryParams: Parameters = {};

  browser_type: BrowserType = BROWSER_TYPES.WEBVIEW;
  /** On the web the whole page goes to the login and comes back. */
  platform: 'mobile' | 'web' = 'mobile';

  /** Leaves out of the profile what only concerns the token. */
  filterProtocolClaims = false;
  loadUserInfo = true;
  /** Seconds for which a login page may take. */
  staleStateAge = 300;
  /** How far the device's clock may be from the service's, in seconds. */
  clockSkew = 300;
  /** False where the application has another home for it: it can be used once. */
  keepsRefreshToken = true;
}

/** What a client works through. An application may have its own way for each. */
type Parts = {
  ResponseValidatorCtor?: typeof ResponseValidator;
  MetadataServiceCtor?: typeof MetadataService;
  RequestServiceCtor?: typeof RequestService;
  AuthorizationGrantCtor?: typeof AuthorizationCodeGrant;
  AccessTokenGrantCtor?: typeof AccessTokenGrant;
};

export type Settings = Partial<Values> & Parts & { storage: Storage };

/** How a client is set up, with the parts that it works through. */
export class Config extends Values {
  readonly stateStore: StateStore;
  readonly validator: ResponseValidator;
  readonly metadataService: MetadataService;
  readonly requestService: RequestService;
  readonly authorizationGrant: AuthorizationCodeGrant;
  readonly accessTokenGrant: AccessTokenGrant;

  constructor({
    storage,
    ResponseValidatorCtor = ResponseValidator,
    MetadataServiceCtor = MetadataService,
    RequestServiceCtor = RequestService,
    AuthorizationGrantCtor,
    AccessTokenGrantCtor = AccessTokenGrant,
    ...values
  }: Settings) {
    super();
    if (!storage) throw failure('Please provide a storage in your config');
    const given = Object.entries(values).filter(([, value]) => value !== undefined);
    Object.assign(this, Object.fromEntries(given));
    this.post_logout_redirect_uri ||= this.redirect_uri;
    const OwnGrant = this.response_type === 'code' ? AuthorizationCodeGrant : ImplicitGrant;

    this.stateStore = new StateStore(storage);
    this.validator = new ResponseValidatorCtor(this);
    this.metadataService = new MetadataServiceCtor(this);
    this.requestService = new RequestServiceCtor();
    this.authorizationGrant = new (AuthorizationGrantCtor ?? OwnGrant)(this);
    this.accessTokenGrant = new AccessTokenGrantCtor(this);
  }
}
