import { type CountryCode, unUnicode } from '@/core';
import type { DrawerItem } from '../../drawers';
import { flagIcon } from './Flag';

export type CountryRow = CountryCode & DrawerItem;

/** What a drawer lists of each country. */
export const countryRows = (countries: CountryCode[], isNameOnly = false): CountryRow[] =>
  countries.map((country) => ({
    ...country,
    title: [country.name, !isNameOnly && country.callingCodes].filter(Boolean).join(' '),
    icon: flagIcon(country),
  }));

// "Curacao" finds Curaçao, and a keyboard's own apostrophe or closing blank does no harm.
const folded = (text: string) =>
  unUnicode(text)
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .trim();

function matches({ name, callingCodes, alpha2Code }: CountryCode, wanted: string): boolean {
  return (
    folded(name ?? '').includes(wanted) ||
    alpha2Code?.toLowerCase() === wanted ||
    // Whoever goes on with an area code, as in "+1242", keeps the country in sight.
    (!!callingCodes && (callingCodes.includes(wanted) || wanted.startsWith(callingCodes)))
  );
}

/** A country from another list is the same one, though only the server's have an identity. */
const isSame = (one: CountryCode, other: CountryCode) =>
  one.id !== undefined && other.id !== undefined
    ? one.id === other.id
    : !!one.alpha2Code && one.alpha2Code === other.alpha2Code;

/** The rows that a search leaves, and the chosen one on top. */
export function foundRows(
  rows: CountryRow[],
  keyword: string,
  chosen?: CountryCode | null,
  { keepsChosen = false } = {},
): CountryRow[] {
  const wanted = folded(keyword);
  const first = chosen && rows.find((row) => isSame(row, chosen));
  const found = rows.filter((row) => row !== first && matches(row, wanted));
  if (!first || !(keepsChosen || matches(first, wanted))) return found;
  return [{ ...first, isSelected: true }, ...found];
}
