export type DeviceFacts = {
  appName: string;
  bundleId: string;
  appVersion: string;
  brand: string;
  name: string;
  /** Stays the same for this application on this device. */
  id: string;
  osName: string;
  osVersion: string;
  /** How the system's web view names itself. */
  userAgent: string;
  /** Stays the same for this installation. */
  instanceId: string;
  hasDynamicIsland: boolean;
};
