import options from 'build-options';
import { backButton } from '../back';
import type { IdentityVendor, VendorCheck } from './types';

/** The same events as on a phone, from the page that stands in for the vendor's screens. */
type Told = { event?: 'EventResult' | 'EventError' } & Partial<VendorCheck>;

const whole = 'position: fixed; inset: 0; z-index: 99; width: 100%; height: 100%; border: 0';

/**
 * The vendor has no screens for browsers. In a development build the sandbox plays them: what it gives for
 * a token is the address of its page.
 */
export const identityVendor: IdentityVendor = {
  isAvailable: () => options.isSteerable,
  check: (token, isOver) =>
    new Promise((resolve) => {
      const page = document.createElement('iframe');
      // It has no share in the application's origin.
      page.setAttribute('sandbox', 'allow-scripts');
      Object.assign(page, { title: 'Identity vendor', src: token });
      page.style.cssText = whole;
      function close(found?: VendorCheck) {
        removeEventListener('message', hear);
        stopBack();
        page.remove();
        resolve(found);
      }
      function hear({ source, data }: MessageEvent<Told>) {
        if (source !== page.contentWindow || !data.event) return;
        const { event, accountId = '', workflowId = '' } = data;
        close(event === 'EventResult' ? { accountId, workflowId } : undefined);
      }
      addEventListener('message', hear);
      isOver.addEventListener('abort', () => close());
      const stopBack = backButton.subscribe(() => {
        close();
        return true;
      });
      document.body.append(page);
    }),
};
