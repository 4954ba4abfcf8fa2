import { readDevice } from '@/platform/device-info';
import { network, type NetworkState } from '@/platform/network';
import { os } from '@/platform/os';

export const getNetworkType = (): Promise<NetworkState> => network.fetch();

/** What the application knows of the device that it runs on. Fails when any part of it can't be had. */
export async function getDeviceInfo() {
  const [device, NETWORK_TYPE] = await Promise.all([readDevice(), getNetworkType()]);
  return {
    APP_NAME: device.appName,
    APP_BUNDLE_ID: device.bundleId,
    APP_VERSION: device.appVersion,
    DEVICE_BRAND: device.brand,
    DEVICE_NAME: device.name,
    DEVICE_ID: device.id,
    OS: device.osName,
    OS_VERSION: device.osVersion,
    USER_AGENT: device.userAgent,
    INSTANCE_ID: device.instanceId,
    HAS_DYNAMIC_ISLAND: device.hasDynamicIsland,
    NETWORK_TYPE,
    PLATFORM: os(),
  };
}
