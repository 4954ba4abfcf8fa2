import type { AppState } from '@/platform/app-lifecycle';
import { location, type Position, type PositionOptions } from '@/platform/location';
import { AppConfig } from '../config/AppConfig';
import { logger } from '../logger/logger';
import { PopupManager } from '../popup/PopupManager';
import { translate } from '../texts';
import { LocationPermissions, type LocationRequest } from './LocationPermissions';
import { promiseTimeoutResolveNull } from './promiseTimeoutResolveNull';

const noop = () => undefined;
const longestWait = 10_000;

let held: PositionOptions = {
  accuracy: { android: 'high', ios: 'best' },
  enableHighAccuracy: true,
  timeout: 15_000,
  maximumAge: 10_000,
  distanceFilter: 0,
  forceRequestLocation: true,
  showLocationDialog: true,
};

const permission = new LocationPermissions();

const newest = (positions: Position[]): Position | null =>
  positions.reduce<Position | null>(
    (latest, position) => (latest && latest.timestamp >= position.timestamp ? latest : position),
    null,
  );

/** The device's position, and the permission to know it. */
export const LocationService = {
  configure: (options: PositionOptions): void => void (held = { ...held, ...options }),

  requestPermission: (request: LocationRequest = {}) => permission.requestPermission(request),
  checkPermission: (request: LocationRequest) => permission.checkPermission(request),
  getCurrentPermission: () => permission.getCurrentPermission(),
  subscribeToPermissionUpdates: permission.subscribeToPermissionUpdates,
  broadcastPermissionUpdates: () => permission.broadcastPermissionUpdates(),
  appStateUpdates: (appState: AppState | undefined) => permission.appStateUpdates(appState),
  hasFirstCheckedPermission: permission.hasFirstCheckedPermission,
  getAuthorizePermission: permission.getAuthorizePermission,
  goToSetting: () => permission.goToSetting(),

  /** Gives the function that stops the reports. */
  subscribeToLocationUpdates: (
    listener: (positions: Position[]) => void,
    onError: (error: unknown) => void = noop,
    options: PositionOptions = {},
  ) => location.watch({ ...held, ...options }, listener, onError),

  /** The next position that the device reports; null when none comes in time. */
  async getLatestLocation({ timeout }: { timeout?: number | null } = {}) {
    let stop: () => void = noop;
    const reported = new Promise<Position | null>((resolve, reject) => {
      const onPositions = (positions: Position[]) => resolve(newest(positions));
      stop = location.watch({ ...held, timeout }, onPositions, reject);
    });
    try {
      return await (timeout === null
        ? reported
        : promiseTimeoutResolveNull(timeout || longestWait, reported));
    } finally {
      stop();
    }
  },

  getCurrentLocation(
    onSuccess: (position: Position) => void,
    onError: (error: unknown) => void = noop,
    options: PositionOptions = {},
  ) {
    if (!onSuccess) {
      logger.error('Must provide a success callback');
      return;
    }
    location.current({ ...held, ...options }).then(onSuccess, onError);
  },

  /** Tells what the permission is for, and leads to the settings. */
  showPopupIfPermissionIsBlocked() {
    const appName = AppConfig.APP_NAME;
    PopupManager.instance?.show({
      message: translate('msgEnableLocationPermission', { appName }),
      messageHighlight: appName,
      messageHighlightTextStyle: { fontWeight: '900', backgroundColor: undefined },
      cancelButton: { text: translate('cancel') },
      confirmButton: {
        text: translate('openSettings'),
        onPress: () => void permission.goToSetting(),
      },
    });
  },
};
