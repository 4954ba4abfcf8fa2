import { exchange, type ErrorGraphQL } from '@/api';

/** Ends in the form of the platform's own requests, so that a lost answer is told from a refusal. */
async function ask(address: string, options: RequestInit) {
  try {
    return await exchange(address, { credentials: 'include', ...options });
  } catch (error) {
    throw { graphQLError: true, error: error as Error } satisfies ErrorGraphQL;
  }
}

/** What has no value isn't sent. */
export function postForm(
  address: string,
  form: Record<string, string | undefined>,
  headers?: Record<string, string>,
) {
  const given = Object.entries(form).filter((field): field is [string, string] => !!field[1]);
  return ask(address, {
    method: 'POST',
    headers: { Accept: '*/*', 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
    body: new URLSearchParams(given).toString(),
  });
}

// Some servers leave a comma behind the last member of a list.
const strayComma = /,(?=\s*[}\]])/g;

export async function getJson(address: string, accessToken?: string): Promise<object> {
  const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
  const { status, text } = await ask(address, { headers });
  if (status !== 200) throw new Error(`The identity server answered ${status}`);
  try {
    return JSON.parse(text) as object;
  } catch {
    return JSON.parse(text.replace(strayComma, '')) as object;
  }
}
