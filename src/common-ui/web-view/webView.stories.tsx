import { playable } from '../helpers/playable';
import { WebView as PlainWebView } from '.';

export default { title: 'Kit/WebView', isScreen: true };

const WebView = playable(PlainWebView, {
  controls: { title: '', uri: '', htmlString: '', hasHeader: false },
  actions: ['onMessage'],
});

const terms = `
  <h3>Terms of the card</h3>
  <p>A card can be loaded at any time. What is loaded is there at once.</p>
  <p>Read <a href="https://example.com/fees">the fees</a>, write to
  <a href="mailto:help@example.com">help@example.com</a> or call
  <a href="tel:+12425550100">+1 242 555 0100</a>.</p>`;

export const Terms = () => <WebView htmlString={terms} hasHeader title="Terms of the card" />;

const shop = '/pictures/shop/Harbour%20Coffee.svg';
/** A page that somebody publishes, and what it posts. */
export const Page = () => (
  <WebView uri={(globalThis.location?.origin ?? 'https://example.com') + shop} title="A page" />
);
