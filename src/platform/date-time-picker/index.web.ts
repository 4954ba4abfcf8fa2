import type { DateTimePicker } from './types';

export type { DateTimeOptions } from './types';

export const dateTimePicker: DateTimePicker = {};
