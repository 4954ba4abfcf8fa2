import type { Config } from '../client/Config';
import { failure } from '../client/Log';

/** What ends somebody's session at the service: posted there, or opened as an address. */
export async function prepareEndSession(config: Config, id_token_hint: string) {
  if (!id_token_hint) throw failure('id_token');
  const address = await config.metadataService.getEndSessionEndpoint();
  if (!address) throw failure('no endsession_endpoint');
  const { post_logout_redirect_uri } = config;
  return { address, form: { id_token_hint, state: 'logout', post_logout_redirect_uri } };
}
