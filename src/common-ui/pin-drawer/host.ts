import { moneyInMotion, type Outcome } from '@/api';
import { navigationRootRef, screenInFront } from '@/core';
import { observable } from '@/platform/observable';

/** What the drawer is opened for. */
export type PinOpening = {
  /** Puts the PIN to work. After a wrong one the drawer takes another. */
  take: (pin: string) => Promise<'done' | 'wrong'>;
  /** The drawer closes, whatever closes it. */
  onLeft: () => void;
};

/** Asks the server whether a PIN is the member's. */
export type CheckPin = (given: { pin: string }) => Promise<Outcome<boolean>>;

/** Whether the drawer is in front of the screens. */
export const pinIsAsked = observable(false);

const isBusy = () => pinIsAsked.get() || moneyInMotion.isRunning();

async function untilIdle() {
  while (isBusy()) {
    await new Promise<void>((resolve) => {
      const stops = [pinIsAsked, moneyInMotion].map(({ subscribe }) => subscribe(end));
      function end() {
        stops.forEach((stop) => stop());
        resolve();
      }
    });
    // Whoever asked for the PIN goes first, and opens what it has led to.
    await new Promise((resolve) => setTimeout(resolve));
  }
}

/**
 * Runs at once. While a PIN is asked for or at work it waits, and then until the member has left what the
 * PIN has led to: nothing covers how a payment ended.
 */
export function afterPin(step: () => void) {
  if (!isBusy()) return step();
  const asker = screenInFront();
  void untilIdle().then(() => {
    const result = screenInFront();
    if (result === asker) return step();
    const stop = navigationRootRef.current?.addListener('state', () => {
      if (screenInFront() === result) return;
      stop?.();
      step();
    });
  });
}

/** The one drawer, while it is mounted. */
export const pinHost: { current?: { open(opening: PinOpening): void; checkPin: CheckPin } } = {};
