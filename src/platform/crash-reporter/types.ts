import type { Description } from './describe';

export type CrashReport = Description & {
  time: number;
  /** Nothing caught it. */
  isFatal: boolean;
  userId?: string;
  attributes: Record<string, string>;
};

/** Besides what it is sent, it hears from the system of the program's end. */
export type CrashService = {
  setCollectionEnabled(isEnabled: boolean): Promise<unknown>;
  setAttribute(name: string, value: string): Promise<unknown>;
  /** The empty text forgets the member. */
  setUserId(id: string): Promise<unknown>;
  send(report: CrashReport): Promise<unknown>;
};
