import { type DateValue, formatDate, readDate, startOfDay, translate } from '@/core';
import { useClock } from '@/common-ui';

const minute = 60_000;

/** How long ago something came, in the words of a list: "5 minutes ago", "Yesterday at 14:05", "2024". */
export function formatTimeNotification(moment: DateValue): string {
  const date = readDate(moment);
  const now = new Date();
  const minutes = Math.trunc((now.getTime() - date.getTime()) / minute);
  const hours = Math.trunc(minutes / 60);
  const time = formatDate(date, 'HH:mm');
  // Rounded, as a day that the clocks change on is an hour shorter or longer.
  const days = Math.round(
    (startOfDay(now).getTime() - startOfDay(date).getTime()) / (1440 * minute),
  );

  if (!time) return '';
  if (days === 0 && minutes < 1) return translate('dateTimeAgo.justNow');
  if (days === 0 && minutes === 1) return translate('dateTimeAgo.minuteAgo', { minute: 1 });
  if (days === 0 && minutes < 60) return translate('dateTimeAgo.minutesAgo', { minutes });
  if (days === 0 && hours === 1) return translate('dateTimeAgo.hourAgo', { hour: 1 });
  if (days === 0) return translate('dateTimeAgo.hoursAgo', { hours });
  if (days === 1) return translate('dateTimeAgo.yesterdayAt', { time });
  if (days <= 6) return translate('dateTimeAgo.dayAtTime', { day: formatDate(date, 'ddd'), time });
  if (days <= 365)
    return translate('dateTimeAgo.dateAtTime', { date: formatDate(date, 'DD MMM'), time });
  return formatDate(date, 'YYYY');
}

/** The same for what stays on the screen: it grows older there. */
export const useTimeAgo = (moment: DateValue): string =>
  useClock(() => formatTimeNotification(moment));
