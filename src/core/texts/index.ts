import { AppConfig, languageCheckByTenant } from '../config/AppConfig';
import { commonTexts } from './common';
import { coreTexts } from './core';

type Tree = { readonly [name: string]: string | Tree };
type Leaves<T> = T extends unknown
  ? { [K in keyof T & string]: T[K] extends string ? K : `${K}.${Leaves<T[K]>}` }[keyof T & string]
  : never;

export type CommonTexts = typeof commonTexts;
/** The common texts and those of the application's frame. */
export type TextKey = Leaves<CommonTexts> | Leaves<typeof coreTexts>;
export type TextValues = Record<string, string | number | null | undefined>;

type Translator<Key extends string> = {
  (key: Key | '' | undefined, values?: TextValues): string;
  /** For a key that came from data: a message code, a status. An unknown one is shown as it is. */
  any(key: string | null | undefined, values?: TextValues): string;
};

/** The keys that a translator knows. */
export type KeyOf<T> = T extends Translator<infer Key> ? Key : never;

/** The same texts in other languages, by the language's code. */
type OtherLanguages = Record<string, Tree>;

let language = languageCheckByTenant(AppConfig.X_TENANT);

export function changeLanguage(code: string) {
  language = code;
}

function* leaves(tree: Tree, path = ''): Generator<[string, string]> {
  for (const [name, text] of Object.entries(tree))
    if (typeof text === 'string') yield [path + name, text];
    else yield* leaves(text, `${path}${name}.`);
}

/** Looks texts up by their whole key. Each language is read when it is first spoken. */
function lookUpIn(languages: OtherLanguages) {
  const read: Record<string, Map<string, string>> = {};
  const textsIn = (code: string) => (read[code] ??= new Map(leaves(languages[code] ?? {})));
  // A device or tenant in a language without texts reads English, never keys.
  return (key: string) => textsIn(language).get(key) ?? textsIn('en').get(key);
}

const common: OtherLanguages = { en: { ...coreTexts, ...commonTexts } };
const findCommon = lookUpIn(common);

export const hasLanguage = (code: string) => code in common;

/** Puts values in place of "{{name}}"; a placeholder that no value is given for stays as written. */
const fillText = (text: string, values: TextValues): string =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
    name in values ? String(values[name] ?? '') : placeholder,
  );

// A newer server may send message codes that this version has no text for.
const unknownText = (key: string) =>
  /^(validation|other)Messages\./.test(key) ? commonTexts.validationMessages.standard007 : key;

/**
 * A translator for the texts of a feature, which it shares with no other, and for the common ones. A
 * feature's texts.ts makes it, and its modules import it from there.
 */
export function translatorOf<const Texts extends Tree>(
  texts: Texts,
  inOtherLanguages?: OtherLanguages,
): Translator<Leaves<Texts> | TextKey> {
  const findOwn = lookUpIn({ en: texts, ...inOtherLanguages });
  function any(key: string | null | undefined, values?: TextValues): string {
    if (!key) return '';
    const text = findOwn(key) ?? findCommon(key) ?? unknownText(key);
    return values ? fillText(text, values) : text;
  }
  return Object.assign(any, { any });
}

/** For what has no texts of its own. */
export const translate = translatorOf({});
