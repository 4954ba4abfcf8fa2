/** For what must not arrive twice. Phones send again only what asks. */
export { fetchText as fetchOnce } from '../fetch-text';
