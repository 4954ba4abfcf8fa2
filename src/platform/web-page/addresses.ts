export const isWebAddress = (address: string) => /^https?:\/\/[^/\s]/i.test(address);

/** Whether a link in a page may leave the application: for another page, or to reach a person. */
export const isOutwardLink = (address: string) =>
  isWebAddress(address) || /^(mailto|tel|sms):/i.test(address);

/** "https://example.com", in whichever of the many ways an address may write it. */
export function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
