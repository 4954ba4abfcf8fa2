import { simulate, simulated } from '../simulation';
import { permissionsBy } from './several';
import type { PermissionName, PermissionStatus } from './types';

export type * from './types';

// What the browser calls them; it knows nothing of contacts.
const browserNames: Partial<Record<PermissionName, string>> = {
  location: 'geolocation',
  locationCoarse: 'geolocation',
  camera: 'camera',
  microphone: 'microphone',
  notifications: 'notifications',
};

const known: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  denied: 'blocked',
  prompt: 'denied',
};

const browserAnswer = (name: string) =>
  navigator.permissions.query({ name: name as PermissionDescriptor['name'] });

async function browserStatus(name: PermissionName): Promise<PermissionStatus> {
  const browserName = browserNames[name];
  if (!globalThis.navigator?.permissions || !browserName) return 'unavailable';
  try {
    return known[(await browserAnswer(browserName)).state];
  } catch {
    // This browser only asks when the thing itself is used.
    return 'denied';
  }
}

function subscribe(name: PermissionName, onChange: () => void) {
  const stop = new AbortController();
  const browserName = browserNames[name];
  if (globalThis.navigator?.permissions && browserName)
    browserAnswer(browserName).then(
      (answer) => answer.addEventListener('change', onChange, stop),
      () => undefined,
    );
  let last = simulated.get().permissions?.[name];
  const forget = simulated.subscribe(({ permissions: states }) => {
    if (states?.[name] === last) return;
    last = states?.[name];
    onChange();
  });
  return () => {
    stop.abort();
    forget();
  };
}

const reachLocation = () =>
  new Promise<void>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(() => resolve(), reject),
  );

async function reachMedia(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  stream.getTracks().forEach((track) => track.stop());
}

async function askForNotifications() {
  if ((await Notification.requestPermission()) !== 'granted') throw new Error('Not granted.');
}

// A browser asks its question when a page reaches for the thing.
const reach: Partial<Record<PermissionName, () => Promise<unknown>>> = {
  location: reachLocation,
  locationCoarse: reachLocation,
  camera: () => reachMedia({ video: true }),
  microphone: () => reachMedia({ audio: true }),
  notifications: askForNotifications,
};

async function cameraStatus(): Promise<PermissionStatus> {
  const { camera } = simulated.get();
  if (camera) return camera === 'none' ? 'unavailable' : 'granted';
  const devices = await globalThis.navigator?.mediaDevices?.enumerateDevices();
  return devices?.some(({ kind }) => kind === 'videoinput')
    ? browserStatus('camera')
    : 'unavailable';
}

async function check(name: PermissionName): Promise<PermissionStatus> {
  const simulatedStatus = simulated.get().permissions?.[name];
  return simulatedStatus ?? (name === 'camera' ? cameraStatus() : browserStatus(name));
}

async function request(name: PermissionName): Promise<PermissionStatus> {
  const { permissions: states, permissionAnswers } = simulated.get();
  const before = await check(name);
  if (before !== 'denied') return before;
  const answer = permissionAnswers?.[name];
  if (answer) simulate({ permissions: { ...states, [name]: answer } });
  if (answer || states?.[name]) return answer ?? before;
  try {
    await reach[name]?.();
  } catch {
    return browserStatus(name);
  }
  const after = await browserStatus(name);
  return after === 'denied' ? 'granted' : after;
}

export const permissions = permissionsBy({ check, request, subscribe });
