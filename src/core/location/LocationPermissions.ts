import { appLifecycle, type AppState } from '@/platform/app-lifecycle';
import { keyValueStore } from '@/platform/key-value';
import { os } from '@/platform/os';
import { permissions, type PermissionStatus, type Rationale } from '@/platform/permissions';
import { allowInSettings } from '../device/askOnce';
import { appEvents } from '../events/emitter';
import { logger } from '../logger/logger';

const firstCheckKey = 'has_first_checked_permission';
const statusEvent = 'permission.authorizationStatusDidChange';

export type LocationRequest = {
  ios?: 'always' | 'whenInUse';
  android?: { detail: 'fine' | 'coarse'; rationale?: Rationale };
};

type LocationPermission =
  | 'authorizedAlways'
  | 'authorizedWhenInUse'
  | 'authorizedFine'
  | 'authorizedCoarse'
  /** Refused when this application asked. */
  | 'notDetermined'
  /** Not granted, and never refused to this application. */
  | 'denied';

const isAllowed = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/** What is enough for a request on this phone; undefined for one that names nothing for it. */
function enough({ ios, android }: LocationRequest): LocationPermission[] | undefined {
  if (os() === 'ios') {
    if (ios === 'always') return ['authorizedAlways'];
    return ios === 'whenInUse' ? ['authorizedAlways', 'authorizedWhenInUse'] : undefined;
  }
  if (android?.detail === 'fine') return ['authorizedFine'];
  return android?.detail === 'coarse' ? ['authorizedFine', 'authorizedCoarse'] : undefined;
}

/** The permission to know the member's position. Who has refused it isn't asked again. */
export class LocationPermissions {
  private appState = appLifecycle.current();

  hasFirstCheckedPermission = (): boolean => keyValueStore.getBoolean(firstCheckKey) ?? false;
  enableFirstCheckedPermission = (): void => keyValueStore.set(firstCheckKey, true);

  private wasRefused = () =>
    this.hasFirstCheckedPermission() &&
    !(['location', 'locationCoarse', 'locationAlways'] as const).some(permissions.wasGranted);

  async goToSetting(): Promise<void> {
    await allowInSettings('location');
  }

  async requestPermission({ ios, android }: LocationRequest): Promise<boolean> {
    const isIos = os() === 'ios';
    if (this.wasRefused() || !(isIos ? ios : android)) return false;
    this.enableFirstCheckedPermission();
    const onIos = ios === 'always' ? 'locationAlways' : 'location';
    const onAndroid = android?.detail === 'fine' ? 'location' : 'locationCoarse';
    return isAllowed(await permissions.request(isIos ? onIos : onAndroid, android?.rationale));
  }

  async getCurrentPermission(): Promise<LocationPermission> {
    const rest = this.wasRefused() ? 'notDetermined' : 'denied';
    if (os() === 'ios') {
      const { locationAlways, location } = await permissions.checkMany(
        'locationAlways',
        'location',
      );
      if (locationAlways === 'granted') return 'authorizedAlways';
      return location === 'granted' ? 'authorizedWhenInUse' : rest;
    }
    const { location, locationCoarse } = await permissions.checkMany('location', 'locationCoarse');
    if (location === 'granted') return 'authorizedFine';
    return locationCoarse === 'granted' ? 'authorizedCoarse' : rest;
  }

  async checkPermission(request: LocationRequest) {
    const wanted = enough(request);
    if (!wanted) return { isGranted: false, canRequestPermission: false };
    const status = await this.getCurrentPermission();
    return { isGranted: wanted.includes(status), canRequestPermission: status === 'denied' };
  }

  /** Hears every state of the application: the member may come back from the system's settings. */
  async appStateUpdates(appState: AppState | undefined): Promise<void> {
    if (!this.hasFirstCheckedPermission()) return;
    const isBack = appState === 'active' && this.appState !== appState;
    this.appState = appState;
    if (isBack) appEvents.emit(statusEvent, { permission: await this.getCurrentPermission() });
  }

  async broadcastPermissionUpdates(): Promise<void> {
    if (!this.hasFirstCheckedPermission()) return;
    const permission = await this.getCurrentPermission();
    logger.info('broadcastPermissionUpdates:permission: ', permission);
    appEvents.emit(statusEvent, permission);
  }

  subscribeToPermissionUpdates = (
    listener: (update: LocationPermission | { permission: LocationPermission }) => void,
  ) => appEvents.addListener(statusEvent, listener);

  getAuthorizePermission = (status: string): boolean =>
    (os() === 'ios'
      ? ['authorizedAlways', 'authorizedWhenInUse']
      : ['authorizedCoarse', 'authorizedFine']
    ).includes(status);
}
