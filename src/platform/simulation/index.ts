import type { ScannedCard } from '../card-scanner/types';
import options from 'build-options';
import type { AppState } from '../app-lifecycle/types';
import type { BiometricSensor } from '../biometrics/types';
import type { ContactRecord } from '../contacts/types';
import type { NetworkState } from '../network/types';
import { observable } from '../observable';
import type { WayUp } from '../orientation/types';
import type { OperatingSystem } from '../os/types';
import type { PermissionName, PermissionStatus } from '../permissions/types';
import type { PushMessage } from '../push/types';

/**
 * What a development build lets tests and people decide in a browser's place. Whatever is left out
 * is the browser's own honest answer.
 */
export type Simulated = {
  os?: OperatingSystem;
  network?: NetworkState;
  appState?: AppState;
  languages?: string[];
  biometrics?: { sensor: BiometricSensor; prompt: 'success' | 'cancel' | 'failure' };
  position?: { latitude: number; longitude: number };
  /** Whoever is in the phone's contacts. They are there once the member lets us read them. */
  contacts?: ContactRecord[];
  /** The newest text that was given to the system's messages, or to its share sheet. */
  handedOn?: { to?: string[]; text: string };
  /** A camera that sees the picture at this address, or an empty wall; "none" takes the camera away. */
  camera?: 'none' | { picture?: string };
  /** What fills the place of every ad: a page of the ad's own, or "none", which comes to nothing. */
  bannerAd?: 'none' | { page: string; height: number };
  /** Whether the phone has NFC, and whether it's switched on. */
  nfc?: 'off' | 'on';
  /** The memory of the tag that is held to the phone. */
  tag?: number[];
  /** What the build's card scanner reads, or that the member closes it. Without it there is none. */
  paymentCard?: ScannedCard | 'closed';
  /** Whether the build has what hears the tokens of terminals. */
  soundReceiver?: boolean;
  /** Whether something else than the phone's own loudspeaker is heard. */
  headphones?: boolean;
  /** How the phone itself is held, however the application is turned. */
  held?: WayUp;
  /** How many the short side of the screen has, such as 1,812 of an open folding phone, and 904 of a closed one. */
  pixels?: number;
  /** How much of the screen the keyboard covers that comes with a field; 0 for one of keys. */
  keyboardHeight?: number;
  permissions?: Partial<Record<PermissionName, PermissionStatus>>;
  /** What the member answers when one that is "denied" is asked for. */
  permissionAnswers?: Partial<Record<PermissionName, PermissionStatus>>;
  /** The newest push message that the application has left to the system. */
  notification?: PushMessage;
  /** One that the member has pressed, until the application hears of it. */
  pressedNotification?: PushMessage;
};

const storageKey = 'simulated-device';

const isSimulationAllowed = options.isSteerable;

function load(): Simulated {
  if (!isSimulationAllowed) return {};
  try {
    return JSON.parse(globalThis.sessionStorage?.getItem(storageKey) ?? '{}') as Simulated;
  } catch {
    return {};
  }
}

export const simulated = observable<Simulated>(load());

function keep(next: Simulated) {
  globalThis.sessionStorage?.setItem(storageKey, JSON.stringify(next));
  simulated.set(next);
}

/** Changes only what is named, and keeps it over a reload of the tab. */
export function simulate(change: Simulated) {
  if (isSimulationAllowed) keep({ ...simulated.get(), ...change });
}

export function forgetSimulation() {
  if (isSimulationAllowed) keep({});
}

/** The newest link that was opened as if from outside. */
export const deliveredLink = observable<{ address: string } | undefined>(undefined);

export function deliverLink(address: string) {
  if (isSimulationAllowed) deliveredLink.set({ address });
}

/** The newest push message. */
export const deliveredPush = observable<PushMessage | undefined>(undefined);

export function deliverPush(message: PushMessage) {
  if (isSimulationAllowed) deliveredPush.set({ ...message });
}

/** What a terminal has played last. An object each time: the same token counts as often as it's played. */
export const playedToken = observable<{ token: string } | 'noise' | 'cancel' | undefined>(
  undefined,
);

export function playToken(played: { token: string } | 'noise' | 'cancel') {
  if (!isSimulationAllowed) return;
  playedToken.set(played);
  playedToken.set(undefined);
}
