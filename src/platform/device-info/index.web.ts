import settings from 'tenant-settings';
import { os } from '@/platform/os';
import { instanceId } from './instanceId';
import type { DeviceFacts } from './types';

export type { DeviceFacts };

/** A page learns next to nothing of the device: this names the browser for what it is. */
export async function readDevice(): Promise<DeviceFacts> {
  return {
    appName: settings.APP_NAME ?? '',
    bundleId: (os() === 'ios' ? settings.IOS_BUNDLE_ID : settings.ANDROID_APP_ID) ?? '',
    appVersion: settings.ANDROID_APP_VERSION_NAME ?? '',
    brand: 'Browser',
    name: 'Browser',
    id: instanceId(),
    osName: 'Web',
    osVersion: '',
    userAgent: globalThis.navigator?.userAgent ?? '',
    instanceId: instanceId(),
    hasDynamicIsland: false,
  };
}
