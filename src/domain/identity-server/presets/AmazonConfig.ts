import { Config, type Settings } from '../client/Config';
import { failure, Log } from '../client/Log';
import { getClaims } from '../requests/userInfo';
import { ResponseValidator } from '../tokens/ResponseValidator';
import { Token } from '../tokens/Token';
import { GrantWithoutNonce } from './withoutNonce';

/** The service names its members in a way of its own. */
class AmazonResponseValidator extends ResponseValidator {
  protected override async processClaims(answer: Token): Promise<Token> {
    if (!this.config.loadUserInfo || !answer.access_token) {
      Log.info('not loading user info for amazon');
      return answer;
    }
    const claims = await getClaims(this.config, answer.access_token);
    if (!claims.user_id) throw failure('no user_id in userInfo response');
    return new Token({ ...answer, profile: this.mergeClaims(answer.profile ?? {}, claims) });
  }
}

const hosts = { api: 'https://api.amazon.com', web: 'https://www.amazon.com' };

/** Signs people in with their Amazon account. What it says of the service goes before what it is given. */
export class AmazonConfig extends Config {
  constructor({ api = hosts.api, web = hosts.web, ...given }: Settings & Partial<typeof hosts>) {
    super({
      ...given,
      response_type: 'code',
      authority: `${api}/auth/o2`,
      metadata: {
        authorization_endpoint: `${web}/ap/oa`,
        token_endpoint: `${api}/auth/o2/token`,
        userinfo_endpoint: `${api}/user/profile`,
      },
      ResponseValidatorCtor: AmazonResponseValidator,
      AuthorizationGrantCtor: GrantWithoutNonce,
      filterProtocolClaims: false,
    });
  }
}
