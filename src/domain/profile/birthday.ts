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

/** Whether a member is old enough. Nobody is without a birthday. */
export const ageProblem = (birthday: Date | undefined) =>
  birthday && birthday > new Date()
    ? translate('birthday.inFuture')
    : !isOfAge(birthday) && translate('birthday.tooYoung');

export const birthdayProblem = (birthday: Date | undefined) =>
  birthday
    ? ageProblem(birthday)
    : getInlineMessage('standard070', { fieldName: translate('birthday.title') });
