import type { Claims } from './parseJwt';

// In the order in which they are stored.
const members = [
  'error',
  'error_description',
  'error_uri',
  'state',
  'id_token',
  'session_state',
  'access_token',
  'refresh_token',
  'token_type',
  'scope',
] as const;

/** What a service answers to whoever asks for tokens. */
export type TokenAnswer = { readonly [Name in (typeof members)[number]]?: string } & {
  readonly profile?: Claims;
  /** In seconds from now. */
  readonly expires_in?: number | string;
  readonly expires_at?: number;
};

const now = () => Math.floor(Date.now() / 1_000);

/** Some services give tokens that are no more than this. */
const amazonPrefix = 'Atza|';

/** What a service gave somebody, and until when it is good. */
export class Token implements TokenAnswer {
  readonly error?: string;
  readonly error_description?: string;
  readonly error_uri?: string;
  readonly state?: string;
  readonly id_token?: string;
  readonly session_state?: string;
  readonly access_token?: string;
  readonly refresh_token?: string;
  readonly token_type?: string;
  readonly scope?: string;
  /** What is known of the member once the answer has been checked. */
  readonly profile?: Claims;
  /** In seconds; nothing where the service didn't say. */
  readonly expires_at?: number;

  constructor(given: TokenAnswer) {
    const { expires_in, expires_at = 0, profile } = given;
    const seconds = parseInt(String(expires_in), 10);
    for (const name of members) Object.assign(this, { [name]: given[name] });
    this.profile = profile;
    this.expires_at = seconds > 0 ? now() + seconds : Math.trunc(expires_at) || undefined;
  }

  get expires_in(): number | undefined {
    return this.expires_at && this.expires_at - now();
  }

  /** Nothing where nobody knows. */
  get expired(): boolean | undefined {
    return this.expires_in === undefined ? undefined : this.expires_in <= 0;
  }

  get scopes(): string[] {
    return (this.scope ?? '').split(' ');
  }

  get isOpenIdConnect(): boolean {
    const isKnown = this.scopes.includes('openid') || !!this.id_token;
    return isKnown || !!this.access_token?.startsWith(amazonPrefix);
  }

  toStorageString(): string {
    const { error, error_description, error_uri, state: _state, ...tokens } = this;
    return JSON.stringify(error ? { error, error_description, error_uri } : tokens);
  }

  /** What a service says itself. It has no say in what is only known once that has been checked. */
  static fromAnswer(answer: TokenAnswer): Token {
    return new Token({ ...answer, profile: undefined, expires_at: undefined });
  }

  static fromStorageString(text: string): Token {
    return new Token(JSON.parse(text) as TokenAnswer);
  }
}
