import { browsers } from '@/platform/browsers';
import { openAddress, subscribeToLinks } from '@/platform/links';
import { isReached } from '@/platform/login-page/redirect';
import type { Config } from '../client/Config';
import { readRedirect } from './UrlCodec';

type Open = (address: string, redirectAddress: string) => Promise<string>;

/** The application's own page for logins, while there is one. It gives the address that the login led to. */
export const loginWebView: { openAuth?: Open } = {};

/** Whether an address is where this login page leads, and not another one, or somebody's invention. */
export const isAnswerTo = (loginAddress: string, redirectAddress: string, reached: string) =>
  isReached(redirectAddress, reached) &&
  readRedirect(reached).state === readRedirect(loginAddress).state;

let stopListening = () => {};

/** The system's browser leads back by a link that opens the application. */
async function openOutside(address: string, redirectAddress: string): Promise<string> {
  stopListening();
  const link = new Promise<string>((resolve) => {
    stopListening = subscribeToLinks((reached) => {
      if (!isAnswerTo(address, redirectAddress, reached)) return;
      stopListening();
      resolve(reached);
    });
  });
  await openAddress(address);
  return link;
}

/** Opens a login page where the configuration wants it. Gives the address that it leads back to. */
export async function navigate(
  address: string,
  { browser_type, platform, redirect_uri = '' }: Config,
): Promise<string> {
  const page = platform === 'web' ? browsers.prepareRedirect?.() : undefined;
  const leavePage = page && ((url: string) => page.navigate({ url }));
  const ways: Record<string, Open | undefined> = {
    WebView: loginWebView.openAuth,
    InAppBrowser: browsers.openWindow,
    SystemBrowser: leavePage ?? openOutside,
  };
  const open = ways[browser_type];
  if (!open) throw new Error(`browser_type '${browser_type}' not recognized!`);
  return open(address, redirect_uri);
}
