import { type Entry, envelopeFields, type Fields, Single } from '../src/api/registry';
import { registryEntries } from './registries';

type Named = { readonly [name: string]: Fields };

/** An answer's fields, by the document that asks for it. */
const known = new Map<string, Named>();
function fieldsBehind(document: string): Named | undefined {
  if (!known.size)
    for (const entry of registryEntries()) known.set(textOf(entry), entry.fields() as Named);
  return known.get(document);
}
const textOf = (entry: Entry) => ('query' in entry ? entry.query : entry.mutate);

/** With `ANSWER_FORM=1 npm test`, or 2, or 3, each place of an answer has another of its forms. */
const shift = Number(process.env.ANSWER_FORM ?? 0);

/** One of some forms: each place of an answer keeps to its own, so that every run sees the same. */
function formAt<Form>(place: string, forms: readonly Form[]): Form {
  let sum = 0;
  for (const letter of place) sum = (sum * 31 + letter.charCodeAt(0)) % 9973;
  return forms[(sum + shift) % forms.length]!;
}

const left = Symbol('left out');

/** An amount whose text a screen shows as it came. */
const saysItsText = ['conductWithBillPay.result.totalFee', 'conductBillPayLegacy.result.totalFee'];

const amount = (told: number, place: string) =>
  // The next number after it, as sums of cents come to.
  formAt(place, [told, told * (1 + 2 ** -52), String(told), told.toFixed(2)]);

function single(value: unknown, kind: Fields, name: string, place: string): unknown {
  if (value === null) return kind === 'whole' ? null : formAt(place, [null, '', left]);
  // Nobody says whether it is a percentage.
  if (name === 'discountRate') return formAt(place, [value, Number(value) / 100, 0]);
  const isAmount = kind === 'money' || (kind === 'value' && /fees?$/i.test(name));
  if (isAmount && typeof value === 'number' && !saysItsText.includes(place))
    return amount(value, place);
  if (typeof value === 'string' && /phone/i.test(name) && /^\+\d+$/.test(value))
    return formAt(place, [value, value.slice(1)]);
  return value;
}

/** A record has one form, wherever it stands. */
const idsOf = (item: unknown) =>
  Object.entries(Object(item)).flatMap(([name, id]) => (/^id|id$/i.test(name) ? [id] : []));

function loosened(value: unknown, fields: Fields, name: string, place: string): unknown {
  if (typeof fields === 'string') return single(value, fields, name, place);
  if (fields instanceof Single) {
    if (!Array.isArray(value) || value.length !== 1) return value;
    const loose = loosened(value[0], fields.fields as Fields, name, place);
    return formAt(place, [loose, [loose]]);
  }
  if (value === null) return formAt(place, [null, '', left]);
  if (Array.isArray(fields))
    return (value as unknown[]).map((item) => {
      const loose = loosened(item, fields[0] as Fields, name, place + idsOf(item));
      return loose === left ? null : loose;
    });
  const entries = Object.entries(value as object).map(([inner, of]) => [
    inner,
    loosened(of, (fields as Named)[inner] ?? 'whole', inner, `${place}.${inner}`),
  ]);
  return Object.fromEntries(entries.filter(([, of]) => of !== left));
}

/** An answer whose `statusCode` a screen reads as a word. */
const saysItsWord = ['verifyOTPPayment', 'recoverEmailByPhone'];

type Envelope = Record<string, unknown>;

/**
 * An accepted answer in another form that the platform may give it: amounts with tails or as texts, what is
 * absent as nothing, as an empty text or not there at all.
 */
export function loosely(operation: string, document: string, reply: { data: Envelope }) {
  const fields = fieldsBehind(document);
  const answer = reply.data[operation] as Envelope;
  if (!fields || answer.statusCode !== 'SUCCESS') return reply;
  const members = Object.entries(answer).map(([name, of]) => {
    const inner = fields[name];
    const isData = inner && !(name in envelopeFields);
    return [name, isData ? loosened(of, inner, name, `${operation}.${name}`) : of];
  });
  const envelope = Object.fromEntries(members.filter(([, of]) => of !== left)) as Envelope;
  if (!saysItsWord.includes(operation))
    envelope.statusCode = formAt(operation, ['SUCCESS', 'OK', '0', '']);
  return { data: { [operation]: envelope } };
}
