import { endOfDay, startOfDay } from '@/core';
import type { DateTimeOptions } from '@/platform/date-time-picker';

export type Mode = DateTimeOptions['mode'];
export type Limits = Pick<DateTimeOptions, 'minimumDate' | 'maximumDate' | 'minuteInterval'>;

const onDayOf = (day: Date, time: Date) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.getHours(), time.getMinutes());

/** Days are limited by whole days, and times by the time of day alone. */
export function limitsFor(mode: Mode, value: Date, limits: Limits): Limits {
  const { minimumDate: first, maximumDate: last, minuteInterval } = limits;
  return mode === 'date'
    ? { minimumDate: first && startOfDay(first), maximumDate: last && endOfDay(last) }
    : {
        minimumDate: first && onDayOf(value, first),
        maximumDate: last && onDayOf(value, last),
        minuteInterval,
      };
}

/** The nearest moment that can be chosen: the start of a day, or a time on the next step. */
export function nearest(mode: Mode, moment: Date, limits: Limits): Date {
  const { minimumDate: first, maximumDate: last, minuteInterval: step = 1 } = limits;
  let within = moment;
  if (first && within < first) within = first;
  if (last && within > last) within = last;
  if (mode === 'date') return startOfDay(within);

  const onStep = (round: (steps: number) => number) => {
    const stepped = new Date(within);
    stepped.setMinutes(round(within.getMinutes() / step) * step, 0, 0);
    return stepped;
  };
  const next = onStep(Math.ceil);
  return next > (last ?? endOfDay(within)) ? onStep(Math.floor) : next;
}
