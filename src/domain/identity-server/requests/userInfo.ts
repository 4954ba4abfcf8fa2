import type { Config } from '../client/Config';
import { failure } from '../client/Log';
import type { Claims } from '../tokens/parseJwt';

/** What a service tells of whoever the access token belongs to. */
export async function getClaims(config: Config, accessToken: string): Promise<Claims> {
  if (!accessToken) throw failure('A token is required');
  const address = await config.metadataService.getUserInfoEndpoint();
  return (await config.requestService.getJson(address, accessToken)) as Claims;
}
