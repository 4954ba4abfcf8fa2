import {
  check,
  checkMultiple,
  checkNotifications,
  PERMISSIONS,
  request,
  requestMultiple,
  requestNotifications,
  type Permission,
} from 'react-native-permissions';
import { hasPlatformFeatureAsync, isDevice } from 'expo-device';
import { os } from '@/platform/os';
import { permissionsBy } from './several';
import type { PermissionName, PermissionStatus, Rationale } from './types';

export type * from './types';

const { ANDROID, IOS } = PERMISSIONS;

type Single = Exclude<PermissionName, 'notifications'>;

// Notifications are asked for by a question of their own. On iOS the member chooses the precision.
const systemNames: Record<Single, { android: Permission; ios: Permission }> = {
  location: { android: ANDROID.ACCESS_FINE_LOCATION, ios: IOS.LOCATION_WHEN_IN_USE },
  locationCoarse: { android: ANDROID.ACCESS_COARSE_LOCATION, ios: IOS.LOCATION_WHEN_IN_USE },
  locationAlways: { android: ANDROID.ACCESS_BACKGROUND_LOCATION, ios: IOS.LOCATION_ALWAYS },
  camera: { android: ANDROID.CAMERA, ios: IOS.CAMERA },
  microphone: { android: ANDROID.RECORD_AUDIO, ios: IOS.MICROPHONE },
  contacts: { android: ANDROID.READ_CONTACTS, ios: IOS.CONTACTS },
};

/** Android asks for both precisions in one question; whoever allows the coarse one allowed a part. */
async function preciseLocation(ask: typeof checkMultiple): Promise<PermissionStatus> {
  const { ACCESS_FINE_LOCATION: fine, ACCESS_COARSE_LOCATION: coarse } = ANDROID;
  const answers = await ask([fine, coarse]);
  const isPart = answers[fine] !== 'granted' && answers[coarse] === 'granted';
  return isPart ? 'limited' : answers[fine];
}

/** The systems tell whether a camera may be used, not whether there is one. A simulator has none. */
const hasCamera = async () =>
  os() === 'ios' ? isDevice : hasPlatformFeatureAsync('android.hardware.camera.any');

const isPreciseOnAndroid = (name: PermissionName) => name === 'location' && os() === 'android';

async function checkOne(name: PermissionName): Promise<PermissionStatus> {
  if (name === 'camera' && !(await hasCamera())) return 'unavailable';
  if (name === 'notifications') return (await checkNotifications()).status;
  return isPreciseOnAndroid(name) ? preciseLocation(checkMultiple) : check(systemNames[name][os()]);
}

async function requestOne(name: PermissionName, rationale?: Rationale): Promise<PermissionStatus> {
  if (name === 'camera' && !(await hasCamera())) return 'unavailable';
  if (name === 'notifications')
    return (await requestNotifications(['alert', 'sound', 'badge'], rationale)).status;
  return isPreciseOnAndroid(name)
    ? preciseLocation(requestMultiple)
    : request(systemNames[name][os()], rationale);
}

export const permissions = permissionsBy({
  check: checkOne,
  request: requestOne,
  subscribe: () => () => undefined,
});
