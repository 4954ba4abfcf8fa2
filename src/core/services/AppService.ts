import { appLifecycle, type AppState } from '@/platform/app-lifecycle';
import { network, type NetworkState } from '@/platform/network';
import { observable } from '@/platform/observable';
import { AppConfig } from '../config/AppConfig';
import {
  defaultModuleConfiguration,
  type ModuleConfiguration,
} from '../config/moduleConfiguration';
import { LocationService } from '../location/LocationService';
import { logger } from '../logger/logger';
import { authSelectors, type AuthRoot } from '../session/authSlice';
import { getAppModuleConfiguration } from '../state/appConfigurationSlice';
import { store } from '../store/store';

type DeviceInfo = {
  DEVICE_ID?: string;
  NETWORK_TYPE?: NetworkState;
  [field: string]: unknown;
};

type LocationReport = {
  latitude: string;
  longitude: string;
  cityname: string;
  gps: 0 | 1;
  fkUser: number;
  session: string;
};

/** What the whole program asks about its surroundings without going through the store. */
export class AppServiceRepository {
  private static only: AppServiceRepository | undefined;

  appState: AppState | undefined = appLifecycle.current();
  /** Nothing until the device has said how it is connected. */
  readonly connection = observable<NetworkState | undefined>(undefined);
  deviceInfo: DeviceInfo | undefined;
  hasFirstCheckKycStatus = false;

  /** Sends the member's position to the platform; handed in by what can. */
  reportLocation: (report: LocationReport) => void = () => undefined;

  static get instance(): AppServiceRepository {
    return (AppServiceRepository.only ??= new AppServiceRepository());
  }

  private constructor() {
    network.fetch().then(
      (state) => this.netInfo ?? this.connection.set(state),
      (error) => logger.error('Fetch net info error: ', error),
    );
  }

  setDeviceInfo(info: DeviceInfo) {
    if (info.NETWORK_TYPE) this.connection.set(info.NETWORK_TYPE);
    this.deviceInfo = info;
  }
  onAppStateChange(state: AppState | undefined) {
    this.appState = state;
    void LocationService.appStateUpdates(state);
  }
  onConnectionChange(state: NetworkState) {
    this.connection.set(state);
  }
  setFirstCheckKycStatus() {
    this.hasFirstCheckKycStatus = true;
  }

  updateUserLocation({ latitude = 0, longitude = 0 }: { latitude?: number; longitude?: number }) {
    const root = store.getState<AuthRoot>();
    this.reportLocation({
      latitude: String(latitude),
      longitude: String(longitude),
      cityname: '',
      gps: latitude === 0 ? 0 : 1,
      fkUser: authSelectors.getAccountInformation(root)?.idUsers ?? -1,
      session: authSelectors.getLoginInformation(root)?.sessionID ?? '',
    });
  }

  get netInfo(): NetworkState | undefined {
    return this.connection.get();
  }
  /** A network without the Internet counts: whether it has any is only the system's guess. */
  get isConnected(): boolean {
    return !!(this.netInfo?.isInternetReachable || this.netInfo?.isConnected);
  }

  get moduleConfigs(): ModuleConfiguration {
    const known = store.exists() && getAppModuleConfiguration(store.getState());
    return known || defaultModuleConfiguration;
  }

  getDefaultCurrency(): string {
    return AppConfig.DEFAULT_CURRENCY;
  }

  /** The currency that amounts are shown in: the member's own, else the tenant's. */
  get currency(): string {
    const root = store.exists() ? store.getState<AuthRoot>() : undefined;
    const own = root && authSelectors.isLoggedIn(root) && authSelectors.getCurrency(root);
    return own || this.getDefaultCurrency();
  }
}

export const AppService = {
  get instance() {
    return AppServiceRepository.instance;
  },
  init: () => void AppServiceRepository.instance,
};
