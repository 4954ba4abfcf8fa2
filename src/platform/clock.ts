let latest = { moment: Date.now(), ran: performance.now() };
/** By how much the device's time has been put back. */
let putBack = 0;

/** In milliseconds. Below that, two clocks only tick differently. */
const tick = 1_000;

/**
 * The time for whatever lives or lasts a while, in milliseconds. It never goes back: of the device's time, which
 * can be set, and the time that the program has run, which stands still while a phone sleeps, the one counts that
 * has moved on further.
 */
export function steadyNow(): number {
  const ran = performance.now();
  const least = latest.moment + ran - latest.ran;
  const behind = least - (Date.now() + putBack);
  if (behind > tick) putBack += behind;
  latest = { moment: Math.max(least, Date.now() + putBack), ran };
  return latest.moment;
}

/** By how much the servers' time is ahead of the steady one; nothing while the device's own is right. */
let lead: number | undefined;

/** In milliseconds: a device's time that differs by less is right. */
const accuracy = 60_000;

let isKnown = false;
/** Whether the servers have told their time since the program has begun. Until then the device's own counts. */
export const knowsServerTime = () => isKnown;

/** The time by the servers' clocks, for what is compared with a moment of theirs. */
export const serverNow = () => (lead === undefined ? Date.now() : steadyNow() + lead);

/** The same for a moment of a while ago, told by the device's clock. */
export const onServersClock = (moment: number) => serverNow() + moment - Date.now();

/** The same by the latest answer alone. */
let lastLead = NaN;

/**
 * Takes the `Date` of an answer. A browser hides it from pages of another origin. What isn't as expected counts
 * once two answers in a row agree: a cache or a single server may be wrong.
 */
export function hearServerTime(date: string | null, askedAt: number) {
  const now = steadyNow();
  const told = Date.parse(date ?? '');
  // One that has waited for a phone that slept is old.
  if (Number.isNaN(told) || now - askedAt >= accuracy) return;
  const isConfirmed = Math.abs(told - now - lastLead) <= accuracy;
  lastLead = told - now;
  const isAsExpected = Math.abs(told - serverNow()) <= accuracy;
  if (isConfirmed && !isAsExpected) lead = lastLead;
  isKnown ||= isConfirmed || isAsExpected;
}
