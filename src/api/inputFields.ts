import type { Kinds } from './registry';

/** A text that has to be one of the server's own words. */
export class OneOf<Word extends string> {
  constructor(readonly words: readonly Word[]) {}
}
export const oneOf = <Word extends string>(...words: Word[]) => new OneOf(words);

/** A record that the older operations take as JSON text, and as an empty text where there is none. */
export class Written<Inner> {
  /** Tells it from a plain record that has a member named "fields". */
  protected readonly isText = true;
  constructor(readonly fields: Inner) {}
}
export const written = <const Inner extends InputFields>(fields: Inner) => new Written(fields);

declare const content: unique symbol;
type JsonText<Value> = string & { readonly [content]: Value };
export const jsonText = <Value>(value: Value) => JSON.stringify(value) as JsonText<Value>;

/** As the fields of an answer. A name that ends in "?" may be left out: `{ 'keyword?': 'text' }`. */
export type InputFields =
  | keyof Kinds
  | OneOf<string>
  | Written<unknown>
  | readonly [InputFields]
  | { readonly [name: string]: InputFields };

type Needed<Name> = Name extends `${string}?` ? never : Name;
type Optional<Name> = Name extends `${infer Bare}?` ? Bare : never;
type Flat<Record> = { [Name in keyof Record]: Record[Name] };

/** What an input has to be, from its fields. */
export type Given<F> = F extends 'whole'
  ? unknown
  : F extends keyof Kinds
    ? NonNullable<Kinds[F]>
    : F extends OneOf<infer Word>
      ? Word
      : F extends Written<infer Inner>
        ? JsonText<Given<Inner>> | ''
        : F extends readonly [infer Item]
          ? readonly Given<Item>[]
          : Flat<
              { readonly [Name in keyof F as Needed<Name>]: Given<F[Name]> } & {
                readonly [Name in keyof F as Optional<Name>]?: Given<F[Name]> | null;
              }
            >;

/** `Sent` itself, if it has no field that is unknown to `Asked`: else nothing fits. */
export type Only<Sent, Asked> = unknown extends Asked
  ? Sent
  : Sent extends string | number | boolean | null | undefined
    ? Sent
    : Sent extends readonly (infer Item)[]
      ? readonly Only<Item, NonNullable<Asked> extends readonly (infer Known)[] ? Known : Asked>[]
      : {
          [Name in keyof Sent]: Name extends keyof NonNullable<Asked>
            ? Only<Sent[Name], NonNullable<Asked>[Name]>
            : never;
        };
