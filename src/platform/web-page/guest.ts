import { isOutwardLink } from './addresses';

/** What a text may load: pictures, typefaces and its own styles. */
const policy =
  "default-src 'none'; img-src https: http: data:; font-src https: http:; style-src 'unsafe-inline'";

/**
 * Makes a server's text fit to be drawn in a frame: its links open in a tab of their own, and those that
 * may not be opened are none. The frame itself keeps scripts from running.
 */
export function asGuest(html: string): string {
  const page = new DOMParser().parseFromString(html, 'text/html');
  for (const link of page.querySelectorAll('[href], [*|href]')) {
    const address = link.getAttribute('href')?.trim() ?? '';
    // A link to a place in the text itself stays in it.
    if (address.startsWith('#')) continue;
    link.removeAttributeNS('http://www.w3.org/1999/xlink', 'href');
    link.removeAttribute('href');
    if (!isOutwardLink(address) || !link.matches('a, area')) continue;
    link.setAttribute('href', address);
    link.setAttribute('target', '_blank');
    link.setAttribute('rel', 'noopener noreferrer');
  }
  const meta = page.createElement('meta');
  meta.httpEquiv = 'Content-Security-Policy';
  meta.content = policy;
  page.head.prepend(meta);
  return `<!doctype html>${page.documentElement.outerHTML}`;
}
