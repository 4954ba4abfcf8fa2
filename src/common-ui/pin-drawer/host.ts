import type { Outcome } from '@/api';
import { observable } from '@/platform/observable';

/** What the drawer is opened for. */
export type PinOpening = {
  /** Puts the PIN to work. After a wrong one the drawer takes another. */
  take: (pin: string) => Promise<'done' | 'wrong'>;
  /** The drawer closes, whatever closes it. */
  onLeft: () => void;
  /** What tests find it by, where it isn't the usual name. */
  testID?: string;
};

/** Asks the server whether a PIN is the member's. */
export type CheckPin = (given: { pin: string }) => Promise<Outcome<boolean>>;

/** Whether the drawer is in front of the screens. */
export const pinIsAsked = observable(false);

/** The one drawer, while it is mounted. */
export const pinHost: { current?: { open(opening: PinOpening): void; checkPin: CheckPin } } = {};
