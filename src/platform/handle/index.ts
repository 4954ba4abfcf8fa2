import { keyboard } from '../keyboard';
import {
  deliverLink,
  deliverPush,
  forgetSimulation,
  playToken,
  simulate,
  simulated,
  type Simulated,
} from '../simulation';

type Controls = Record<string, unknown>;

/** What a browser's console and tests find as `device`. Only development builds load this module. */
const handle = {
  /** Connectivity, application state, biometrics, permissions and the rest of what `Simulated` names. */
  simulate,
  setConnected: (isConnected: boolean) =>
    simulate({
      network: {
        type: isConnected ? 'wifi' : 'none',
        isConnected,
        isInternetReachable: isConnected,
      },
    }),
  setAppState: (appState: NonNullable<Simulated['appState']>) => simulate({ appState }),
  /** Holds the picture of a QR code in front of the camera, or of several, one below the other. */
  async holdCode(...values: string[]) {
    const { qrcode } = await import('etiket/qr');
    const size = 200;
    const codes = values.map(
      (value, place) =>
        `<g transform="translate(0 ${place * size})">${qrcode(value, { size })}</g>`,
    );
    const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size * values.length}">${codes.join('')}</svg>`;
    simulate({ camera: { picture: `data:image/svg+xml,${encodeURIComponent(picture)}` } });
  },
  /** Holds any other picture there, such as a document's. */
  holdPicture: (address: string) => simulate({ camera: { picture: address } }),
  /** Holds a tag to the phone that has this text, or nothing, on it. */
  async holdTag(text?: string) {
    const { tagWith } = await import('../nfc/playedTag');
    simulate({ nfc: 'on', tag: tagWith(text) });
  },
  /** Plays a terminal's token to the phone. */
  playToken: (token: string) => playToken({ token }),
  /** As if another application had opened the link. */
  openLink: deliverLink,
  /** As if the platform's servers had sent the message. */
  push: deliverPush,
  /** Presses the newest notification. */
  pressNotification: () =>
    simulate({ notification: undefined, pressedNotification: simulated.get().notification }),
  /** Back to the browser's own answers. */
  reset: forgetSimulation,
};

type DeviceHandle = typeof handle & Controls;

declare global {
  var device: DeviceHandle | undefined;
}

globalThis.device = handle as DeviceHandle;

/** A simulated keyboard is seen, and a press on it doesn't reach what it covers. */
function drawKeyboard() {
  const drawn = document.createElement('div');
  drawn.style.cssText = 'position: fixed; inset: auto 0 0; z-index: 99; background: #c9ccd3';
  drawn.addEventListener('mousedown', (event) => event.preventDefault());
  document.body.append(drawn);
  keyboard.subscribe((height) => (drawn.style.height = `${height}px`));
}
if (globalThis.document) drawKeyboard();

/** Adds what a higher room lets tests and people set. */
export const extendHandle = (controls: Controls): void => void Object.assign(handle, controls);
