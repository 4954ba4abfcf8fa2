import { AUTHORIZATION_FLOWS, type AuthorizationFlow } from '../client/constants';
import { failure } from '../client/Log';

type Asked = { response_type?: string; grant_type?: string };

const unsupported = (grant: string) =>
  failure(`RequestHandler Identified ${grant}. \n${' '.repeat(16)}Currently it is not supported.`);

/** Which flow a configuration asks for. What the client can't do is refused before anything is sent. */
export function identifyAuthenticationRequest({ response_type, grant_type }: Asked) {
  if (!response_type && !grant_type)
    throw failure('RequestHandler No valid OIDC Authentication flow.');
  if (response_type === 'code') return AUTHORIZATION_FLOWS.AUTHORIZATION_CODE;
  if (response_type?.startsWith('id_token'))
    return AUTHORIZATION_FLOWS.IMPLICIT satisfies AuthorizationFlow;
  if (response_type && grant_type)
    throw failure(
      `RequestHandler Can not identify Authentication flow you specifier \n${' '.repeat(20)}` +
        `both response_type (${response_type}) and grant_type (${grant_type}).`,
    );
  if (grant_type === 'password') throw unsupported('Resource Owner Password Credentials Grant');
  if (grant_type === 'client_credentials') throw unsupported('Client Credentials Grant');
  if (grant_type?.startsWith('urn')) throw unsupported('some kind of extension grant');
  throw failure('RequestHandler can not identify your request');
}
