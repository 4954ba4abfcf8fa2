import { type InputFields, OneOf, Written } from '../src/api/inputFields';
import { registryEntries } from './registries';

type Named = { [name: string]: InputFields };

/**
 * What each operation takes, by root field: the fields that the application's registries tell. A question
 * and a mutation of one name may take different ones.
 */
const known = new Map<string, Named[]>();
for (const { name, inputFields } of registryEntries())
  if (inputFields && inputFields !== 'whole')
    known.set(name, [...(known.get(name) ?? []), inputFields]);

const kinds: Record<string, string[]> = {
  text: ['string'],
  number: ['number'],
  money: ['number'],
  flag: ['boolean'],
  value: ['string', 'number', 'boolean'],
};

function read(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Where a value isn't what its fields tell. Names alone: a value may be a PIN. */
function faultsIn(value: unknown, fields: InputFields, path: string): string[] {
  const isOther = [`${path} is of another kind`];
  if (fields === 'whole') return [];
  if (typeof fields === 'string') {
    if (!kinds[fields]!.includes(typeof value)) return isOther;
    const isWhole = fields !== 'money' || Number(Number(value).toFixed(2)) === value;
    return isWhole ? [] : [`${path} is no amount that can be paid`];
  }
  if (fields instanceof OneOf)
    return fields.words.includes(String(value)) ? [] : [`${path} is no word of the server's`];
  if (fields instanceof Written) {
    if (typeof value !== 'string') return isOther;
    return value ? faultsIn(read(value), fields.fields as InputFields, path) : [];
  }
  if (Array.isArray(fields)) {
    if (!Array.isArray(value)) return isOther;
    return value.flatMap((item, index) => faultsIn(item, fields[0], `${path}[${index}]`));
  }
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return isOther;
  return faultsOf(value as Record<string, unknown>, fields as Named, `${path}.`);
}

function faultsOf(given: Record<string, unknown>, fields: Named, path = ''): string[] {
  const names = Object.keys(fields).map((name) => name.replace('?', ''));
  const unknown = Object.keys(given).filter((name) => !names.includes(name));
  return [
    ...unknown.map((name) => `${path}${name} is not known`),
    ...Object.entries(fields).flatMap(([name, inner]) => {
      const bare = name.replace('?', '');
      if (given[bare] !== undefined && given[bare] !== null)
        return faultsIn(given[bare], inner, path + bare);
      return name === bare ? [`${path}${name} is missing`] : [];
    }),
  ];
}

/** What the platform has against an input: a field that the operation doesn't know, misses or can't read. */
export function inputFaults(operation: string, input: Record<string, unknown>): string[] {
  const faults = known.get(operation)?.map((fields) => faultsOf(input, fields)) ?? [];
  return faults.sort((one, other) => one.length - other.length)[0] ?? [];
}
