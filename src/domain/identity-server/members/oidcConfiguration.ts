import { AppConfig } from '@/core';
import { browsers } from '@/platform/browsers';
import type { Settings } from '../client/Config';
import { AuthorizationCodeGrant } from '../requests/AuthorizationGrant';
import { ResponseValidator } from '../tokens/ResponseValidator';
import type { Claims } from '../tokens/parseJwt';
import { OidcStore } from './OidcStore';

/** The identity token decides who a member is, whatever the server tells besides. */
class MemberValidator extends ResponseValidator {
  protected override mergeClaims(claims: Claims, more: Claims): Claims {
    return { ...more, ...claims };
  }
}

/** What the server knows the application's address as: it takes no other scheme. */
const appAddress = (AppConfig.OIDC_REDIRECT_URI ?? '').replace(/^.*?:\/\//, 'https://');

/** How members sign in at the platform's identity server. */
export const oidcConfiguration: Settings = {
  authority: AppConfig.OIDC_AUTHORITY,
  client_id: AppConfig.OIDC_CLIENT_ID,
  client_secret: AppConfig.OIDC_CLIENT_SECRET || undefined,
  response_type: AppConfig.OIDC_RESPONSE_TYPE || 'code',
  // Members need the refresh token that only a code leads to.
  AuthorizationGrantCtor: AuthorizationCodeGrant,
  scope: AppConfig.OIDC_SCOPE ?? '',
  redirect_uri: browsers.redirectFor(appAddress),
  post_logout_redirect_uri: AppConfig.OIDC_LOGOUT_REDIRECT,
  // The server may still know whoever was here last, whose sign-in was broken off or never ended.
  prompt: 'login',
  max_age: '60000',
  ResponseValidatorCtor: MemberValidator,
  // It is part of the stored sign-in.
  keepsRefreshToken: false,
  storage: OidcStore,
};
