/** Embedded pages have origins of their own: what they store is out of this page's reach. */
export async function clearWebViewCache(): Promise<void> {}
