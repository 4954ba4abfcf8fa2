export const DateFormat = {
  STANDARD: 'MMM DD, YYYY hh:mm A',
  HOUR: 'hh:mm',
  DATE: 'DD MMM',
  MDY: 'MMM DD, YYYY',
  HHMMA: 'hh:mm A',
  MMMDDYYYY: 'MMM DD, YYYY',
  MM_YYYY: 'MM/YYYY',
} as const;

const months =
  'January February March April May June July August September October November December'.split(
    ' ',
  );
const days = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');

const twoDigits = (value: number) => String(value).padStart(2, '0');
const halfDay = (date: Date) => date.getHours() % 12 || 12;

const parts: Record<string, (date: Date) => string | number | undefined> = {
  YYYY: (date) => String(date.getFullYear()).padStart(4, '0'),
  MMMM: (date) => months[date.getMonth()],
  MMM: (date) => months[date.getMonth()]?.slice(0, 3),
  MM: (date) => twoDigits(date.getMonth() + 1),
  M: (date) => date.getMonth() + 1,
  DD: (date) => twoDigits(date.getDate()),
  D: (date) => date.getDate(),
  dddd: (date) => days[date.getDay()],
  ddd: (date) => days[date.getDay()]?.slice(0, 3),
  HH: (date) => twoDigits(date.getHours()),
  hh: (date) => twoDigits(halfDay(date)),
  h: halfDay,
  mm: (date) => twoDigits(date.getMinutes()),
  ss: (date) => twoDigits(date.getSeconds()),
  A: (date) => (date.getHours() < 12 ? 'AM' : 'PM'),
};
const partNames = new RegExp(Object.keys(parts).join('|'), 'g');

/** A moment in the device's time zone, written after a pattern such as "MM/DD/YYYY", in English. */
export const formatDate = (date: Date, pattern: string): string =>
  Number.isNaN(date.getTime())
    ? ''
    : pattern.replace(partNames, (name) => String(parts[name]?.(date)));

const isoText = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d(?:\.\d+)?)?))?(Z|[+-]\d\d:?\d\d)?$/;

/** The moment at which clocks here show what universal time shows at the given one. */
const onClockHere = (moment: Date): Date =>
  new Date(
    moment.getUTCFullYear(),
    moment.getUTCMonth(),
    moment.getUTCDate(),
    moment.getUTCHours(),
    moment.getUTCMinutes(),
    moment.getUTCSeconds(),
    moment.getUTCMilliseconds(),
  );

export type DateValue = Date | string | number | null | undefined;

/**
 * The moment that milliseconds or an ISO text name. A text without an offset, a day alone included,
 * is local time, or universal time where the caller knows that it is. An unreadable one gives an
 * invalid date.
 */
export function readDate(value: DateValue, isUTC = false): Date {
  if (value === null || value === undefined || value === '') return new Date(NaN);
  if (typeof value !== 'string') return new Date(value);
  if (/^\d{9,}$/.test(value)) return new Date(Number(value));

  const [, day, time = '00:00', offset] = isoText.exec(value.trim()) ?? [];
  if (!day) return new Date(Date.parse(value));
  // Engines agree on this form alone: not on "+0000", nor on a text without an offset.
  const moment = new Date(`${day}T${time}${offset?.replace(/:?(\d\d)$/, ':$1') ?? 'Z'}`);
  return offset || isUTC ? moment : onClockHere(moment);
}

/** A moment as members read it; now when none is given, nothing when it can't be read. */
export function formatTimestamp(
  value: DateValue = Date.now(),
  { format = DateFormat.STANDARD, isUTC }: { format?: string; isUTC?: boolean } = {},
): string {
  return formatDate(readDate(value, isUTC), format);
}

// A range of days goes from the start of its first to the end of its last, on the member's calendar.

export const startOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate());

export const endOfDay = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
