import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  watchPositionAsync,
  type LocationOptions,
} from 'expo-location';
import { inTime } from '../inTime';
import { os } from '../os';
import type { LocationFacility, PositionOptions } from './types';

export type { LocationFacility, Position, PositionOptions } from './types';

const levels = {
  best: Accuracy.Highest,
  high: Accuracy.High,
  balanced: Accuracy.Balanced,
  low: Accuracy.Low,
};

const systemOptions = (options: PositionOptions): LocationOptions => ({
  accuracy: options.enableHighAccuracy
    ? Accuracy.Highest
    : levels[options.accuracy?.[os()] ?? 'balanced'],
  distanceInterval: options.distanceFilter,
  mayShowUserSettingsDialog: options.showLocationDialog,
});

/** Android's offer may stand where only the better positions are switched off: those that there are will do. */
async function ask<Answer>(
  options: PositionOptions,
  question: (options: LocationOptions) => Promise<Answer>,
): Promise<Answer> {
  const wanted = systemOptions(options);
  try {
    return await question(wanted);
  } catch (error) {
    const isDeclined = (error as { code?: string }).code === 'ERR_LOCATION_SETTINGS_UNSATISFIED';
    if (!isDeclined || !options.forceRequestLocation) throw error;
    return question({ ...wanted, mayShowUserSettingsDialog: false });
  }
}

function tooLate(): never {
  throw new Error('No position in time.');
}

export const location: LocationFacility = {
  async current(options) {
    const { maximumAge, timeout } = options;
    const known = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
    if (known) return known;
    const position = ask(options, getCurrentPositionAsync);
    return timeout ? inTime(position, timeout, tooLate) : position;
  },
  watch(options, onPositions, onError) {
    let isStopped = false;
    const watching = ask(options, (wanted) =>
      watchPositionAsync(
        wanted,
        (position) => isStopped || onPositions([position]),
        (reason) => isStopped || onError(new Error(reason)),
      ),
    );
    watching.catch((error) => isStopped || onError(error));
    return () => {
      isStopped = true;
      watching.then(
        (subscription) => subscription.remove(),
        () => undefined,
      );
    };
  },
};
