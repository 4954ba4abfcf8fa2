import type { Unsubscribe } from '../observable';

export type Position = {
  coords: { latitude: number; longitude: number };
  /** Larger for a later position. */
  timestamp: number;
};

export type PositionOptions = {
  /** The level asked for on each system, where `enableHighAccuracy` doesn't say more. */
  accuracy?: { android: 'high' | 'balanced' | 'low'; ios: 'best' | 'high' | 'balanced' | 'low' };
  enableHighAccuracy?: boolean;
  /** Milliseconds that one position may take; none or null for no limit. */
  timeout?: number | null;
  /** Milliseconds: a position at most this old will do. */
  maximumAge?: number;
  /** Metres between two reports. */
  distanceFilter?: number;
  /** A position is wanted also from whoever declines that offer. */
  forceRequestLocation?: boolean;
  /** Android may offer to switch location on. */
  showLocationDialog?: boolean;
};

export type LocationFacility = {
  current(options: PositionOptions): Promise<Position>;
  /** Reports positions until it is stopped. */
  watch(
    options: PositionOptions,
    onPositions: (positions: Position[]) => void,
    onError: (error: unknown) => void,
  ): Unsubscribe;
};
