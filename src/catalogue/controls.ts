import type { Controls, ControlValue } from '@/common-ui';

type Kind = 'choice' | 'switch' | 'number' | 'date' | 'color' | 'text';

/** What a value is edited with: its type decides, and for a text the end of its name. */
export function controlKind(name: string, start: Controls[string]): Kind {
  if (start instanceof Date || /Date$/.test(name)) return 'date';
  if (typeof start === 'object') return 'choice';
  if (typeof start === 'boolean') return 'switch';
  if (typeof start === 'number') return 'number';
  return /(background|color)$/i.test(name) ? 'color' : 'text';
}

/** What a typed text stands for; nothing while it is no whole number or day yet. */
export function valueOf(kind: Kind, text: string): ControlValue | undefined {
  if (kind === 'number') return text.trim() && Number.isFinite(+text) ? +text : undefined;
  if (kind !== 'date') return text;
  const [year = 0, month = 0, day = 0] = text.split('-').map(Number);
  const date = new Date(year, month - 1, day);
  return /^\d{4}-\d{1,2}-\d{1,2}$/.test(text) && date.getDate() === day ? date : undefined;
}

export function textOf(value: ControlValue | undefined): string {
  if (!(value instanceof Date)) return String(value ?? '');
  const [month, day] = [value.getMonth() + 1, value.getDate()].map((part) =>
    String(part).padStart(2, '0'),
  );
  return `${value.getFullYear()}-${month}-${day}`;
}
