/** Asks the server as `fetch` does, for what must not arrive twice. Phones send again only what asks. */
export const fetchOnce = (address: string, options: RequestInit) => fetch(address, options);
