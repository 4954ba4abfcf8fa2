import { WebView } from '.';

export default { title: 'Kit/WebView', isScreen: true };

const terms = `
  <h3>Terms of the card</h3>
  <p>A card can be loaded at any time. What is loaded is there at once.</p>
  <p>Read <a href="https://example.com/fees">the fees</a>, write to
  <a href="mailto:help@example.com">help@example.com</a> or call
  <a href="tel:+12425550100">+1 242 555 0100</a>.</p>`;

export const Terms = ({ htmlString = terms }: { htmlString?: string }) => (
  <WebView htmlString={htmlString} hasHeader title="Terms of the card" />
);
Terms.controls = { htmlString: terms };

type PageProps = { uri: string; onMessage: (message: string) => void };

/** A page that somebody publishes, and what it posts. */
export const Page = (props: PageProps) => <WebView {...props} title="A page" />;
Page.controls = {
  uri: `${globalThis.location?.origin ?? 'https://example.com'}/pictures/shop/Harbour%20Coffee.svg`,
};
Page.actions = ['onMessage'];
