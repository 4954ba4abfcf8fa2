import { useEffect, useState } from 'react';

/** Secrets that a screen needs from the one that opens it, by route. */
export interface HandedOver {
  paymentQRCode: { pin: string };
}

const inHand: Partial<HandedOver> = {};

/**
 * Gives the screen that is opened next what no parameter may hold, as parameters are remembered over a
 * sign-in. The screen takes it with `useHandedOver`.
 */
export function handOver<Key extends keyof HandedOver>(key: Key, secret: HandedOver[Key]) {
  inHand[key] = secret;
}

export function dropHandedOver() {
  for (const key of Object.keys(inHand)) delete inHand[key as keyof HandedOver];
}

/** What was handed to this screen, as long as it stands. One that is opened again has nothing. */
export function useHandedOver<Key extends keyof HandedOver>(key: Key): HandedOver[Key] | undefined {
  const [taken] = useState(() => inHand[key]);
  useEffect(() => {
    const drop = () => void delete inHand[key];
    drop();
    // A second touch has handed it over once more, to a screen that was open already.
    return drop;
  }, [key]);
  return taken;
}
