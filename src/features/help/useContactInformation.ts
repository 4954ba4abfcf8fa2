import { useEffect, useState } from 'react';
import { AppConfig } from '@/core';
import type { Phone } from './ContactInfoItem';
import { getContactInformation } from './helpCases';

type Contacts = { email: string; phones: readonly Phone[] };

/** "Nassau:+1 242 555 0100,Freeport:+1 242 555 0101" */
const phonesIn = (setting: string): Phone[] =>
  setting
    ? setting.split(',').map((entry) => {
        const [label, phoneNumber] = entry.split(':');
        return { label, phoneNumber };
      })
    : [];

/** The server's contacts; those of the build where there are no others. */
export function useContactInformation() {
  const [contacts, setContacts] = useState<Contacts>();
  useEffect(() => {
    void getContactInformation().then((outcome) => {
      const told = outcome.kind === 'accepted' ? outcome.result : undefined;
      setContacts(
        told
          ? { email: told.email ?? '', phones: told.phoneInfo ?? [] }
          : { email: AppConfig.EMAIL, phones: phonesIn(AppConfig.PHONE) },
      );
    });
  }, []);
  return contacts;
}
