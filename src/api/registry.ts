import type { Given, InputFields } from './inputFields';

/**
 * A record's fields are written once: the same table gives the text that asks the server for them, the
 * type of what comes back, and the shape that it is held to. A field that no document selects can't be
 * read, and none is ever of another kind.
 */
export type Kinds = {
  /** A single value whose kind no reader relies on yet. */
  value: string | number | boolean | null;
  text: string | null;
  number: number | null;
  /** An amount, rounded to what can be paid. Fees are no `money`: one that can't be read isn't none. */
  money: number | null;
  flag: boolean | null;
  /** Asked for whole; the server may answer it structured. */
  whole: unknown;
};

/** A record that may also arrive in a list with one, as receipts do, and the limits that a refusal names. */
export class Single<Inner> {
  /** Tells it from a plain record that has a member named "fields". */
  protected readonly isSingle = true;
  constructor(readonly fields: Inner) {}
}
export const single = <const Inner extends Fields>(fields: Inner) => new Single(fields);

/** One in brackets is a list of such records: `[{ kycStatus: 'text' }]`. */
export type Fields =
  keyof Kinds | Single<unknown> | readonly [Fields] | { readonly [name: string]: Fields };

/** What was answered may answer the next question too: nobody changes it. */
export type Selected<F> = F extends keyof Kinds
  ? Kinds[F]
  : F extends readonly [infer Item]
    ? readonly Selected<Item>[] | null
    : F extends Single<infer Inner>
      ? Selected<Inner> | null
      : { readonly [Name in keyof F]: Selected<F[Name]> };

const allOf =
  <Kind extends keyof Kinds>(kind: Kind) =>
  <Name extends string>(...names: Name[]) =>
    Object.fromEntries(names.map((name) => [name, kind])) as { readonly [N in Name]: Kind };

// Many fields of one kind at once, in their order.
export const values = allOf('value');
export const texts = allOf('text');
export const numbers = allOf('number');
export const money = allOf('money');

const trace = {
  appPlatform: 'value',
  traceId: 'text',
  appVersion: 'text',
  ipAddress: 'text',
} as const;

export const envelopeFields = {
  statusCode: 'text',
  // Judged as it comes: "200" is no 200.
  status: 'value',
  message: 'text',
  clientMessage: 'text',
  description: 'text',
  code: 'value',
  countRecord: 'value',
  trace,
} as const;

type EnvelopeField = keyof typeof envelopeFields;

/** What the root field of every operation returns, with the members that its document selects. */
export type ResponseEnvelope<Result = unknown> = {
  readonly [Name in EnvelopeField]?: Selected<(typeof envelopeFields)[Name]>;
} & { readonly __typename?: string; readonly result?: Result };

type Document<
  Result extends Fields | undefined,
  Beside extends { [name: string]: Fields },
  Input extends string | undefined = string | undefined,
  Asked extends InputRecord | undefined = InputRecord | undefined,
> = {
  /** The operation's own name; the root field's name with a capital when left out. */
  operation?: string;
  /** The type of the one variable `$input`; none when the operation takes nothing. */
  input?: Input;
  /** The fields of that type. An operation can't be called before they stand here. */
  inputFields?: Asked;
  envelope: readonly EnvelopeField[];
  result?: Result;
  /** Members that stand beside `result` in the envelope. */
  beside?: Beside;
  /** The wire's keyword where it differs from the road that the operation takes. */
  keyword?: 'query' | 'mutation';
};

/** 'whole' stands for one that is sent as it is given: nothing tells its fields. */
type InputRecord = 'whole' | { readonly [name: string]: InputFields };

/** What an operation takes. */
type Taken<Input, Asked> = Asked extends 'whole'
  ? { readonly [name: string]: unknown }
  : Asked extends InputRecord
    ? Given<Asked>
    : Input extends string
      ? 'Write its inputFields first.'
      : Record<never, never>;

type Answered<Result, Beside> = ResponseEnvelope<Result> & {
  readonly [Name in keyof Beside]?: Beside[Name];
};

/** `name` is the root field, under which the envelope arrives. */
type Contract<Answer, Asked> = {
  readonly name: string;
  readonly inputFields?: InputRecord;
  /** Of the envelope, with everything in it: the shape that an answer has to have. */
  readonly fields: () => { readonly [name: string]: Fields };
  /** Both stand for their types alone. */
  readonly answer?: Answer;
  readonly asked?: Asked;
};
export type IQueryGraphQL<Answer = unknown, Asked = unknown> = Contract<Answer, Asked> & {
  readonly query: string;
  readonly isAlwaysSent?: boolean | 'token';
};
export type IMutationGraphQL<
  Answer = unknown,
  Asked = unknown,
  Moves extends true | undefined = undefined,
> = Contract<Answer, Asked> & { readonly mutate: string; readonly movesMoney: Moves };
/** Runs in a `defineMoneyCase` alone, and nothing else does. */
export type MoneyMutation<Answer = unknown, Asked = unknown> = IMutationGraphQL<
  Answer,
  Asked,
  true
>;
/** What an operation gives once it is accepted: `ResultOf<typeof TicketGQL.OrderTicket>`. */
export type ResultOf<Operation extends { readonly answer?: { readonly result?: unknown } }> =
  NonNullable<NonNullable<Operation['answer']>['result']>;

export type Entry<Answer = unknown, Asked = unknown> =
  IQueryGraphQL<Answer, Asked> | IMutationGraphQL<Answer, Asked>;

export const instanceOfQueryGraphQL = (entry: object): entry is IQueryGraphQL => 'query' in entry;

function selection(fields: Fields): string {
  if (typeof fields === 'string') return '';
  if (fields instanceof Single) return selection(fields.fields as Fields);
  if (Array.isArray(fields)) return selection((fields as readonly [Fields])[0]);
  const members = Object.entries(fields as { [name: string]: Fields });
  return ` { ${members.map(([name, inner]) => name + selection(inner)).join(' ')} }`;
}

type AnyDocument = Document<Fields | undefined, { [name: string]: Fields }>;

function fieldsOf({ envelope, beside, result }: AnyDocument): { [name: string]: Fields } {
  const fields: { [name: string]: Fields } = { __typename: 'text' };
  for (const field of envelope) fields[field] = envelopeFields[field];
  return Object.assign(fields, beside, result && { result });
}

function documentText(name: string, keyword: 'query' | 'mutation', document: AnyDocument): string {
  const { operation = name.charAt(0).toUpperCase() + name.slice(1), input } = document;
  const declared = input ? `($input: ${input})` : '';
  const passed = input ? '(input: $input)' : '';
  return `${document.keyword ?? keyword} ${operation}${declared} { ${name}${passed}${selection(fieldsOf(document))} }`;
}

export function query<
  const Result extends Fields | undefined = undefined,
  const Beside extends { [name: string]: Fields } = Record<never, Fields>,
  Input extends string | undefined = undefined,
  const Asked extends InputRecord | undefined = undefined,
>(
  name: string,
  document: Document<Result, Beside, Input, Asked> & {
    /**
     * For what changes something, or must be current, though it travels as a query. A token is asked for each
     * time too, and makes no other answer old.
     */
    isAlwaysSent?: boolean | 'token';
  },
): IQueryGraphQL<Answered<Selected<Result>, Selected<Beside>>, Taken<Input, Asked>> {
  let text: string | undefined;
  return {
    name,
    inputFields: document.inputFields,
    fields: () => fieldsOf(document),
    isAlwaysSent: document.isAlwaysSent,
    // Most operations are never asked for in one run: a document is written when it is first read.
    get query() {
      return (text ??= documentText(name, 'query', document));
    },
  };
}

export function mutation<
  const Result extends Fields | undefined = undefined,
  const Beside extends { [name: string]: Fields } = Record<never, Fields>,
  Input extends string | undefined = undefined,
  const Asked extends InputRecord | undefined = undefined,
  const Moves extends true | undefined = undefined,
>(
  name: string,
  document: Document<Result, Beside, Input, Asked> & {
    /** A member pays, sends, loads or withdraws with it. */
    movesMoney?: Moves;
  },
): IMutationGraphQL<Answered<Selected<Result>, Selected<Beside>>, Taken<Input, Asked>, Moves> {
  let text: string | undefined;
  return {
    name,
    inputFields: document.inputFields,
    fields: () => fieldsOf(document),
    movesMoney: document.movesMoney as Moves,
    get mutate() {
      return (text ??= documentText(name, 'mutation', document));
    },
  };
}
