import type { Unsubscribe } from '../observable';

export type PermissionName =
  | 'location'
  | 'locationCoarse'
  | 'locationAlways'
  | 'camera'
  | 'microphone'
  | 'contacts'
  | 'notifications';

export type PermissionStatus =
  /** The device has no such thing. */
  | 'unavailable'
  /** Not asked yet, or refused in a way that lets us ask again. */
  | 'denied'
  | 'limited'
  | 'granted'
  /** Refused for good: only the system's settings change it. */
  | 'blocked';

/** What Android may say before its own question. */
export type Rationale = {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
};

export type Statuses<Name extends PermissionName> = Record<Name, PermissionStatus>;

export type PermissionFacility = {
  /** Never prompts. */
  check(name: PermissionName): Promise<PermissionStatus>;
  checkMany<Name extends PermissionName>(...names: Name[]): Promise<Statuses<Name>>;
  request(name: PermissionName, rationale?: Rationale): Promise<PermissionStatus>;
  /**
   * Whether the member's last answer was to grant it. What was granted "only this time", or not used for
   * long, is taken back by the system: that is no refusal.
   */
  wasGranted(name: PermissionName): boolean;
  /**
   * Hears that an answer has changed under the open application, as beside a browser's page. A phone's settings
   * take the application out of the front.
   */
  subscribe(name: PermissionName, onChange: () => void): Unsubscribe;
  requestMany<Name extends PermissionName>(...names: Name[]): Promise<Statuses<Name>>;
};
