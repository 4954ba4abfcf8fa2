import { readDate } from '@/core';

/** As a form holds it; nothing where the server tells none that can be read. */
export function birthdayOf(text: string | null | undefined): Date | undefined {
  const date = readDate(text);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
