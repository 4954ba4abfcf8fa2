import { roundMoney, toldFigure } from '@/core';
import { type Fields, type Kinds, Single } from './registry';

type Named = { readonly [name: string]: Fields };

const isSingle = (value: unknown) => typeof value !== 'object';

/** How a single value is read as its kind. Numbers that name something may travel as texts. */
const readAs: { [Kind in keyof Kinds]: (value: unknown) => unknown } = {
  value: (value) => (isSingle(value) ? value : undefined),
  text: (value) => (isSingle(value) ? String(value) : undefined),
  number(value) {
    if (typeof value === 'boolean') return Number(value);
    return isSingle(value) ? toldFigure(value) : undefined;
  },
  money(value) {
    const figure = isSingle(value) ? toldFigure(value) : undefined;
    return figure === undefined ? undefined : roundMoney(figure);
  },
  flag: (value) => (isSingle(value) && typeof value !== 'string' ? !!value : undefined),
  whole: (value) => value,
};

const isNamed = (fields: Fields): fields is Named =>
  typeof fields === 'object' && !Array.isArray(fields);

const isThere = (value: unknown) => value !== null && value !== undefined;
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  !isSingle(value) && !Array.isArray(value);

/**
 * What was answered, in the shape of its fields: whatever came in another is absent, as is an empty text,
 * and a list has no gaps. A record within a record is always there, if only with nothing in it.
 */
export function shaped(fields: Fields, value: unknown): unknown {
  if (!isThere(value)) return value;
  if (value === '') return null;
  if (typeof fields === 'string') return readAs[fields](value);
  if (fields instanceof Single)
    return shaped(fields.fields as Fields, Array.isArray(value) ? value[0] : value);
  if (!isNamed(fields)) {
    const [item] = fields as readonly [Fields];
    return Array.isArray(value)
      ? value.map((entry) => shaped(item, entry)).filter(isThere)
      : undefined;
  }
  if (!isRecord(value)) return undefined;
  const record: Record<string, unknown> = {};
  for (const [name, inner] of Object.entries(fields))
    record[name] = shaped(inner, value[name]) ?? (isNamed(inner) ? shaped(inner, {}) : null);
  return record;
}
