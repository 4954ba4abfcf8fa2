import { exchange, NoAnswer, type ErrorGraphQL } from '@/api';
import type { TextRequest } from '@/platform/fetch-text';
import { failure, Log } from '../client/Log';

export type HttpAnswer = { status: number; statusText: string; text: string };

/** Ends in the form of the platform's own requests, so that a lost answer is told from a refusal. */
async function ask(address: string | undefined, options: TextRequest): Promise<HttpAnswer> {
  if (!address) throw failure('url');
  Log.info('Asking', address);
  try {
    return await exchange(address, { credentials: 'include', ...options });
  } catch (cause) {
    Log.error('Network Error', address);
    const message = 'Network Error';
    const error = new NoAnswer(message, { cause });
    throw Object.assign(new Error(message), { graphQLError: true, error } satisfies ErrorGraphQL);
  }
}

// Some servers leave a comma behind the last member of a list, or behind everything.
const strayComma = /,(?=\s*([}\]]|$))/g;

/** The client's own requests. */
export class RequestService {
  async getJson(address: string | undefined, accessToken?: string): Promise<object> {
    const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
    const { status, statusText, text } = await ask(address, { headers });
    if (status !== 200) throw failure(`${statusText} (${status})`.trimStart());
    try {
      return JSON.parse(text) as object;
    } catch {
      return JSON.parse(text.replace(strayComma, '')) as object;
    }
  }

  /** Posts a form. What became of it is for the caller to judge. */
  formRequest = (address: string | undefined, body: string, headers?: Record<string, string>) =>
    ask(address, {
      method: 'POST',
      headers: { Accept: '*/*', 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
      body,
    });

  postJson = (address: string, body: object) =>
    ask(address, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
}
