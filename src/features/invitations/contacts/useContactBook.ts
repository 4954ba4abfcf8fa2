import { useEffect, useState } from 'react';
import { askOnce, logger } from '@/core';
import { useAppStateChange, useLatest } from '@/common-ui';
import { type ContactRecord, readContacts } from '@/platform/contacts';
import { keyValueStore } from '@/platform/key-value';

const wasAskedKey = 'getPermissionContact';
const asked = {
  wasAsked: () => !!keyValueStore.getString(wasAskedKey),
  noteAsked: () => keyValueStore.set(wasAskedKey, 'isFirstRequestPermission'),
};

/** By their given names; those without one come last. */
const inOrder = (one: ContactRecord, other: ContactRecord) => {
  const [name, next] = [one.givenName ?? '\uffff', other.givenName ?? '\uffff'];
  return name < next ? -1 : Number(name > next);
};

type Book = {
  /** Nothing until they have been read. */
  contacts?: ContactRecord[];
  isRefused: boolean;
};

async function isAllowed(): Promise<boolean> {
  const status = await askOnce('contacts', asked).catch(() => 'unavailable');
  return status === 'granted' || status === 'limited';
}

/**
 * The phone's contacts that belong in a list. They are read when the list is opened, and anew when the
 * member comes back, maybe from the system's settings.
 */
export function useContactBook(belongs: (contact: ContactRecord) => boolean): Book {
  const [book, setBook] = useState<Book>({ isRefused: false });

  async function open(): Promise<Book> {
    if (!(await isAllowed())) return { isRefused: true };
    try {
      const contacts = (await readContacts()).filter(belongs).sort(inOrder);
      return { contacts, isRefused: false };
    } catch (error) {
      logger.error('The contacts:', (error as Error).message);
      return { contacts: book.contacts ?? [], isRefused: false };
    }
  }
  const read = useLatest(() => void open().then(setBook));
  useEffect(() => read(), [read]);
  useAppStateChange((next) => next === 'active' && read());
  return book;
}
