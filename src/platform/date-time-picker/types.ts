import type { ComponentType } from 'react';

export type DateTimeOptions = {
  mode: 'date' | 'time';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: 1 | 2 | 3 | 4 | 5 | 6 | 10 | 12 | 15 | 20 | 30;
  testID?: string;
};

/** A system has one of the two, a browser neither: there the application draws wheels of its own. */
export type DateTimePicker = {
  /** Opens a dialog. One that is dismissed tells nothing. */
  openDialog?: (options: DateTimeOptions & { onDone: (chosen: Date) => void }) => void;
  /** Turns in a sheet of the application, and tells of every turn. */
  Wheels?: ComponentType<DateTimeOptions & { color: string; onChange: (turned: Date) => void }>;
};
