import { Config, type Settings } from '../client/Config';
import { GrantWithoutNonce } from './withoutNonce';

const hosts = { graph: 'https://graph.facebook.com', web: 'https://www.facebook.com' };

/** Signs people in with their Facebook account, unless what it is given says otherwise. */
export class FacebookConfig extends Config {
  constructor({
    graph = hosts.graph,
    web = hosts.web,
    ...given
  }: Settings & Partial<typeof hosts>) {
    const dialog = `${web}/v5.0/dialog/oauth`;
    super({
      response_type: 'code',
      authority: dialog,
      metadata: {
        authorization_endpoint: dialog,
        token_endpoint: `${graph}/v5.0/oauth/access_token`,
        userinfo_endpoint: `${graph}/v5.0/me`,
      },
      AuthorizationGrantCtor: GrantWithoutNonce,
      ...given,
    });
  }
}
