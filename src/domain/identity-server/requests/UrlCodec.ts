export type Parameters = Record<string, string | number | undefined>;

/** What has no value isn't sent. */
export function buildRequestForm(parameters: Parameters): string {
  const given = Object.entries(parameters).filter(([, value]) => value !== undefined);
  return new URLSearchParams(given.map(([name, value]) => [name, String(value)])).toString();
}

export const buildRequestUrl = (address: string, parameters: Parameters): string =>
  `${address}${address.includes('?') ? '&' : '?'}${buildRequestForm(parameters)}`;

export type RedirectAnswer = Record<string, string | undefined>;

/** What a login page has brought back: behind "?", or behind "#" where it brings the tokens themselves. */
export function readRedirect(address: string): RedirectAnswer {
  const [start = '', fragment = ''] = address.split('#');
  const query = /\?(.*)/.exec(start)?.[1] ?? '';
  const read = (text: string) => Object.fromEntries(new URLSearchParams(text));
  return { ...read(fragment), ...read(query) };
}
