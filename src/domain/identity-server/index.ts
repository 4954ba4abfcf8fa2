// The client for whatever service speaks OpenID Connect. Members' own sign-in is set up in `members`.
export { Config } from './client/Config';
export * as Constants from './client/constants';
export { OidcClient } from './client/OidcClient';
export { AmazonConfig } from './presets/AmazonConfig';
export { FacebookConfig } from './presets/FacebookConfig';
export { GoogleConfig } from './presets/GoogleConfig';
export { JoseUtil } from './tokens/JoseUtil';
export { Token } from './tokens/Token';
