import { AuthorizationCodeGrant } from '../requests/AuthorizationGrant';

/** For services that give no identity token: nothing would answer a nonce. */
export class GrantWithoutNonce extends AuthorizationCodeGrant {
  protected override newNonce(): undefined {
    return undefined;
  }
}
