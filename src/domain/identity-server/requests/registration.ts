import type { Config } from '../client/Config';
import { failure } from '../client/Log';

/** What a service is told of an application that wants to be known there. */
export type ClientMetadata = { redirect_uris: string[]; [member: string]: unknown };

export type RegistrationInfo = {
  client_id?: string;
  client_secret?: string;
  /** In seconds; 0 for never. */
  client_secret_expires_at?: number;
  [member: string]: unknown;
};

/** Makes the application known to a service. */
export async function requestRegistration(
  { metadataService, requestService }: Config,
  options: ClientMetadata,
): Promise<RegistrationInfo> {
  const address = await metadataService.getRegistrationEndpoint();
  if (!options.redirect_uris?.length)
    throw failure(
      'ClientRegistrationRequest no options set for redirect_uris. There has to be at least one redirect uri',
    );
  const { text } = await requestService.postJson(address, options);
  return JSON.parse(text) as RegistrationInfo;
}

export function getClientCredentials({ client_id, client_secret }: RegistrationInfo) {
  if (!client_id || !client_secret) throw failure('getAuthConfig: Invalid client credentials');
  return { client_id, client_secret };
}
