import { originOf } from './addresses';

// What a browser's frame lets its page do.

export const links = 'allow-popups allow-popups-to-escape-sandbox';
const scripts = `${links} allow-scripts allow-forms allow-modals allow-downloads`;

/** The application's own origin is never shared, not even with a page that it serves itself. */
const isForeign = (address: string) => originOf(address) !== window.location.origin;

/** Of a page that is opened by its address. */
export const rightsOf = (address: string) =>
  isForeign(address) ? `${scripts} allow-same-origin` : scripts;
