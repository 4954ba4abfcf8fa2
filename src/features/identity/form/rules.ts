import { capitalizeEachWord, CountryUtils, unUnicode, unUnicodeMatch } from '@/core';
import { hasArea } from '@/domain/profile/ResidenceFields';
import { translate, type TextKey } from '../texts';

const { hasIsland } = CountryUtils;
const longest = 250;

const named = (key: TextKey) => capitalizeEachWord(translate(key));

export const required = (fieldName: string) =>
  translate('validationMessages.standard001', { fieldName });
export const malformed = (fieldName: string) =>
  translate('validationMessages.standard002', { fieldName });
const tooLong = () => translate('validationMessages.standard003', { maxLength: longest });

/** What is wrong with a text that has to be there, by the label of its field. */
export function textProblem(label: TextKey, text: string) {
  if (!text.trim()) return required(named(label));
  return text.trim().length > longest && tooLong();
}

/** The same for what is chosen from a list. */
export const choiceProblem = (label: TextKey, chosen: string) =>
  !chosen && translate('errSelect', { title: named(label) });

/** A first or last name, which documents hold in one short line. */
export const nameProblem = (name: string, missing: TextKey, long: TextKey) =>
  !name.trim() ? translate(missing) : name.trim().length > 32 && translate(long);

export type Address = {
  /** The country's code; the state or island by its name, and in Guyana the region. */
  country: string;
  area: string;
  city: string;
  streetAddress: string;
  zipCode: string;
};

const label = 'kyc.generalInformation';

/** An address names its island in the Bahamas, its state in the United States. */
const areaLabel = (country: string): TextKey =>
  hasIsland(country) ? `${label}.island` : `${label}.state`;

export const problemsOfAddress = ({ country, area, city, streetAddress }: Address) => ({
  country: choiceProblem(`${label}.country`, country),
  area: hasArea(country) && choiceProblem(areaLabel(country), area),
  city: textProblem(`${label}.city`, city),
  streetAddress: textProblem(`${label}.streetAddress`, streetAddress),
});

/**
 * What was sent before, among what can be chosen now. The same name or code wins over one that only
 * holds it: Virginia is no West Virginia.
 */
export function chosenBefore<Item>(
  items: readonly Item[],
  before: string | null | undefined,
  textsOf: (item: Item) => (string | null | undefined)[],
): Item | undefined {
  if (!before) return undefined;
  const isEqual = (text?: string | null) => !!text && unUnicode(text) === unUnicode(before);
  return (
    items.find((item) => textsOf(item).some(isEqual)) ??
    items.findLast((item) => textsOf(item).some((text) => !!text && unUnicodeMatch(text, before)))
  );
}
