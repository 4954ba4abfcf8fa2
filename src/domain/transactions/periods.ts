import { endOfDay, formatDate } from '@/core';

/** A stretch of time in milliseconds. Without a start it goes back a year, without an end up to now, by any clock. */
export type Period = { from?: number; to?: number };

const startOfMonth = (date: Date, monthsBack = 0) =>
  new Date(date.getFullYear(), date.getMonth() - monthsBack, 1);

/**
 * The same with both ends. The year starts with its month. Where this device's clock is behind, the newest
 * transactions are still to come by it: what reaches up to today ends with tomorrow.
 */
export function boundsOf({ from, to }: Period, now = new Date()) {
  const yearBefore = (date: Date) => startOfMonth(date, 12).getTime();
  const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  const isUpToToday = to === undefined || to === endOfDay(now).getTime();
  const end = isUpToToday ? endOfDay(tomorrow).getTime() : to;
  const start = yearBefore(now);
  return { from: from ?? (start < end ? start : yearBefore(new Date(end))), to: end };
}

/** The newest months on the member's calendar, this one first. */
export function latestMonths(count: number, now = new Date()) {
  return Array.from({ length: count }, (_, back) => {
    const first = startOfMonth(now, back);
    const last = new Date(first.getFullYear(), first.getMonth() + 1, 0);
    return {
      title: formatDate(first, 'MMM YYYY'),
      from: first.getTime(),
      to: endOfDay(last).getTime(),
    };
  });
}
