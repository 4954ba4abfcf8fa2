import { AppConfig, formatDate } from '@/core';
import { translate } from '../texts';

/** Builds that aren't for members say so. */
export function versionText(environment = AppConfig.ENV, version = AppConfig.APP_VERSION ?? '') {
  const name = environment?.toLowerCase();
  if (!name || name === 'production') return version;
  return `${translate.any(`about.environment.${name}`)} - ${version}`;
}

const moment = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(Z|[+-]\d\d:\d\d)$/;

/** A moment in universal time; what is none is shown as the build has it. */
export function releaseText(released = AppConfig.APP_VERSION_RELEASED_DATE ?? '') {
  const date = moment.test(released) ? new Date(released) : new Date(NaN);
  if (Number.isNaN(date.getTime())) return released;
  // Clocks here show what those of universal time do.
  const [year, month, day] = [date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()];
  const there = new Date(year, month, day, date.getUTCHours(), date.getUTCMinutes());
  there.setSeconds(date.getUTCSeconds());
  return `${formatDate(there, 'MMM DD YYYY - hh:mm:ss')} UTC`;
}
