import { AppConfig } from '../config/AppConfig';
import { Permissions, PermissionsManager } from '../device/PermissionsManager';
import { logger } from '../logger/logger';
import { translate } from '../texts';
import { LocationService } from './LocationService';

/** The kinds of request of the list of nearby stores. */
export const STATUS = {
  firstLoad: 'firstLoad',
  loadMore: 'loadMore',
  refresh: 'refresh',
} as const;

export const isLocationEnabled = () =>
  new Promise<boolean>((resolve) => {
    const refuse = () => resolve(false);
    PermissionsManager.check(Permissions.LOCATION, {
      onGranted: () => resolve(true),
      onPreviouslyDenied: refuse,
      onDenied: refuse,
    });
  });

/** Who has refused isn't asked again. */
export async function firstCheckAndRequestPermission(): Promise<boolean> {
  try {
    if (await isLocationEnabled()) return true;
    return await LocationService.requestPermission({
      ios: 'whenInUse',
      android: {
        detail: 'fine',
        rationale: {
          title: translate('titleLocationPermission'),
          message: translate('msgEnableLocationPermission', { appName: AppConfig.APP_NAME }),
          buttonPositive: translate('ok'),
          buttonNegative: translate('cancel'),
        },
      },
    });
  } catch (error) {
    logger.error('firstCheckAndRequestPermission:error: ', (error as Error).message);
    return false;
  }
}

const controls = { isLocationEnabled, firstCheckAndRequestPermission };

/** Whether the position may be known. */
export const useLocation = () => controls;
