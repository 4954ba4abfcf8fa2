import type { ContactRecord } from './types';

export type { ContactRecord };

/** Everybody in the phone's contacts, as far as the member lets us see them. */
export async function readContacts(): Promise<ContactRecord[]> {
  // A build without the module still starts.
  const { Contact, ContactField } = await import('expo-contacts');
  const { FULL_NAME, GIVEN_NAME, FAMILY_NAME, PHONES, EMAILS } = ContactField;
  const found = await Contact.getAllDetails([FULL_NAME, GIVEN_NAME, FAMILY_NAME, PHONES, EMAILS]);
  return found.map(({ id, fullName, givenName, familyName, phones, emails }) => ({
    recordID: id,
    // Android knows some by their whole name alone.
    givenName: (givenName ?? (familyName ? undefined : fullName)) || undefined,
    familyName: familyName || undefined,
    phoneNumbers: phones.flatMap(({ number }) => (number ? { number } : [])),
    emailAddresses: emails.flatMap(({ address }) => (address ? { email: address } : [])),
  }));
}
