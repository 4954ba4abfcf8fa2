import { simulated } from '../simulation';
import type { ContactRecord } from './types';

export type { ContactRecord };

/** A browser has no contacts but those that the handle gives it. */
export const readContacts = async (): Promise<ContactRecord[]> => simulated.get().contacts ?? [];
