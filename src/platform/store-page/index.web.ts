/** A page has no store: loading it anew brings its latest version. */
export async function openStorePage(): Promise<void> {
  globalThis.location?.reload();
}
