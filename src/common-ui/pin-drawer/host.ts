import type { Outcome } from '@/api';
import { navigationRootRef } from '@/core';

/** What the drawer is opened for. */
export type PinOpening = {
  /** Puts the PIN to work. After a wrong one the drawer takes another. */
  take: (pin: string) => Promise<'done' | 'wrong'>;
  /** The drawer closes, whatever closes it. */
  onLeft: () => void;
};

/** Asks the server whether a PIN is the member's. */
export type CheckPin = (given: { pin: string }) => Promise<Outcome<boolean>>;

/** The one drawer, while it is mounted. */
export const pinHost: { current?: { open(opening: PinOpening): void; checkPin: CheckPin } } = {};

export const screenInFront = () => navigationRootRef.current?.getCurrentRoute()?.key;
