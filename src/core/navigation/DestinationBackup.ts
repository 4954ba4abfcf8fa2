import type { RouteKey } from '../constants/screenNames';
import { logger } from '../logger/logger';
import type { AnyParams } from './refs';

export type Destination = { screenName?: RouteKey; params?: AnyParams };

const trace = (operation: string, screenName?: string) =>
  logger.log(`DestinationBackup.${operation}:`, screenName);

/**
 * Where the member wanted to go, so that signing in can go on there. A backup keeps it over the end of
 * an expired session.
 */
export class DestinationBackup {
  private static destination: Destination = {};
  private static backedUp: Destination | undefined;

  static save(screenName?: RouteKey, params?: AnyParams) {
    trace('save', screenName);
    if (!this.backedUp) this.destination = { screenName: screenName || undefined, params };
  }
  static get(): Destination {
    trace('get', this.destination.screenName);
    return this.destination;
  }
  static reset() {
    trace('reset');
    this.destination = {};
  }
  static backup() {
    trace('backup', this.destination.screenName);
    this.backedUp = this.destination;
  }
  static getBackup(): Destination {
    trace('getBackup', this.backedUp?.screenName);
    return this.backedUp ?? {};
  }
  static restore() {
    trace('restore', this.backedUp?.screenName);
    if (!this.backedUp) return;
    this.destination = this.backedUp;
    this.resetBackup();
  }
  static resetBackup() {
    this.backedUp = undefined;
  }
  /** Forgets what was backed up, and not what was asked for since, which has taken its place. */
  static dropBackup() {
    if (this.backedUp?.screenName) this.reset();
    this.resetBackup();
  }
}
