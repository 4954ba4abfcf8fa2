import { regex } from '@/core';
import type { ContactRecord } from '@/platform/contacts';
import { InviteType } from '../invitation';
import type { TextKey } from '../texts';

type Channel = {
  headline: TextKey;
  placeholder: TextKey;
  /** What messages call an address. */
  field: TextKey;
  keyboardType: 'email-address' | 'phone-pad';
  isAddress: (text: string) => boolean;
  /** Somebody's first address, as it is written; nothing where there is none. */
  addressOf: (contact: ContactRecord) => string | undefined;
  /** A typed address, as somebody from the contacts. */
  contactOf: (recordID: string, address: string) => ContactRecord;
};

/** What differs between invitations by e-mail and by message. */
export const channels: Record<InviteType, Channel> = {
  [InviteType.EMAIL]: {
    headline: 'more.inviteFriends.inputEmailHeadline',
    placeholder: 'more.inviteFriends.inputEmailPlaceHolder',
    field: 'more.inviteFriends.actionSheet.emailAction',
    keyboardType: 'email-address',
    isAddress: (text) => regex.email.test(text),
    addressOf: ({ emailAddresses }) => emailAddresses[0]?.email,
    contactOf: (recordID, email) => ({ recordID, phoneNumbers: [], emailAddresses: [{ email }] }),
  },
  [InviteType.PHONE]: {
    headline: 'more.inviteFriends.inputPhoneHeadline',
    placeholder: 'more.inviteFriends.inputPhonePlaceHolder',
    field: 'profileDetails.phoneNumber',
    keyboardType: 'phone-pad',
    isAddress: (text) => regex.phoneNumber.test(text),
    addressOf: ({ phoneNumbers }) => phoneNumbers[0]?.number,
    contactOf: (recordID, number) => ({ recordID, phoneNumbers: [{ number }], emailAddresses: [] }),
  },
};
