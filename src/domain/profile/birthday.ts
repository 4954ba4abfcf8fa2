import { getInlineMessage } from '@/api';
import { readDate } from '@/core';
import { isOfAge } from './age';
import { translate } from './texts';

/**
 * As a form holds it; nothing where the server tells none that can be read. It is a day on the calendar
 * wherever that is read: a time behind it says nothing.
 */
export function birthdayOf(text: string | null | undefined): Date | undefined {
  const [, year, month, day] = /^(\d{4})-(\d{1,2})-(\d{1,2})(?!\d)/.exec(text ?? '') ?? [];
  const date = year ? new Date(Number(year), Number(month) - 1, Number(day)) : readDate(text);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export function birthdayProblem(birthday: Date | undefined) {
  if (!birthday) return getInlineMessage('standard070', { fieldName: translate('birthday.title') });
  if (birthday > new Date()) return translate('birthday.inFuture');
  return !isOfAge(birthday) && translate('birthday.tooYoung');
}
