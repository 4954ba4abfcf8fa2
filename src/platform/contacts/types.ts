/** Somebody in the phone's contacts. */
export type ContactRecord = {
  recordID: string;
  givenName?: string;
  familyName?: string;
  phoneNumbers: { number: string }[];
  emailAddresses: { email: string }[];
};
