/** "https://app" is reached by "https://app/?code=…", and not by "https://apply.example". */
export const isReached = (redirectAddress: string, address: string): boolean =>
  address.startsWith(redirectAddress) && /^(?:[/?#]|$)/.test(address.slice(redirectAddress.length));
