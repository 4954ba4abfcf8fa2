import { readDate } from '../formats/dates';
import type { AuthRoot } from './authSlice';
import type { LoginInformation } from './types';

// Moments before 1973 in milliseconds are moments of today in seconds.
const firstMilliseconds = 100_000_000_000;

/** The moment that the server means, in milliseconds: it sends seconds, milliseconds and date texts. */
function readMoment(value: string | number | null | undefined): number | undefined {
  if (value === null || value === undefined || value === '') return undefined;
  const figure = Number(value);
  if (Number.isFinite(figure)) {
    if (figure === 0) return undefined;
    return figure < firstMilliseconds ? figure * 1000 : figure;
  }
  const moment = readDate(value).getTime();
  return Number.isNaN(moment) ? undefined : moment;
}

/** Whether a moment lies a whole second or more behind now. One that can't be read has not passed. */
export function isExpired(expireTime: string | number | null | undefined): boolean {
  const moment = readMoment(expireTime);
  return moment !== undefined && moment - Date.now() <= -1000;
}

/** Where this device's clock is ahead of the server's, a session lasts as long as the server has meant it to. */
function endOf({ expireTime, loginExpiry, loginTime, arrivedAt }: LoginInformation) {
  const [start, end] = [readMoment(loginTime), readMoment(expireTime ?? loginExpiry)];
  // One that came in the future came before the clock was put right.
  if (!arrivedAt || arrivedAt > Date.now() || !start || !end || start >= end) return end;
  return Math.max(end, arrivedAt + end - start);
}

/** Whether a session has run out. Without a time in its record, only the server ends it. */
export const hasRunOut = (session: LoginInformation = {}) => isExpired(endOf(session));

/** Whether the member's own has. */
export const isSessionExpired = ({ auth }: AuthRoot): boolean =>
  auth.isLoggedIn && hasRunOut(auth.profile?.loginInformation);

/**
 * A session as it arrives from the server. Where its end seems to have passed by then, this device's clock
 * is wrong, and its times are of no use.
 */
export function withCredibleEnd(opened: LoginInformation): LoginInformation {
  const session = { ...opened, arrivedAt: Date.now() };
  if (!hasRunOut(session)) return session;
  const { expireTime, loginExpiry, ...timeless } = session;
  return timeless;
}
