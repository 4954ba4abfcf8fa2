import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { os } from '@/platform/os';
import { instanceId } from './instanceId';
import type { DeviceFacts } from './types';

export type { DeviceFacts };

/** A status bar is at least this high where it surrounds the island. */
const islandHeight = 54;
const hasDynamicIsland = () =>
  os() === 'ios' && (initialWindowMetrics?.insets.top ?? 0) >= islandHeight;

const deviceId = async () =>
  os() === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();

export async function readDevice(): Promise<DeviceFacts> {
  const [id, userAgent] = await Promise.all([
    deviceId(),
    // Android has no web view while it is being updated.
    Constants.getWebViewUserAgentAsync().catch(() => null),
  ]);
  return {
    appName: Application.applicationName ?? '',
    bundleId: Application.applicationId ?? '',
    appVersion: Application.nativeApplicationVersion ?? '',
    brand: Device.brand ?? '',
    name: Device.deviceName ?? '',
    id: id || instanceId(),
    osName: Device.osName ?? '',
    osVersion: Device.osVersion ?? '',
    userAgent: userAgent ?? '',
    instanceId: instanceId(),
    hasDynamicIsland: hasDynamicIsland(),
  };
}
