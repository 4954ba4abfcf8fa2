import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { authSelectors, type CountryCode, memberId, NavigationService } from '@/core';
import { useDisAppear, useForm, useIsMounted, useLatest } from '@/common-ui';
import { useAreas, useCountries } from '@/domain/countries/useCountries';
import { KYCStatus } from '@/domain/identity/status';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { askForProofs, createProofs, hearProofs, type Proofs } from './contacts/proofs';
import { type Draft, draftOf, newContacts, phoneCountryOf, type ProfileRecord } from './draft';
import type { Picture } from './picture';
import { updateUserProfile, uploadImagePlim } from './profileCases';
import { problemsOf } from './rules';
import { saveProfile } from './saveProfile';

/** The profile while it is edited. A new e-mail address or phone is proved before it is saved. */
export function useProfileForm(record: ProfileRecord) {
  const account = useSelector(authSelectors.getAccountInformation);
  const [phoneCountry, setPhoneCountry] = useState(() => phoneCountryOf(record, account));
  const [initial] = useState(() => draftOf(record, phoneCountry));
  const [picture, setPicture] = useState<Picture>();
  const isVerified = record.kycStatus === KYCStatus.APPROVED_VERIFIED;
  const isMounted = useIsMounted();
  useDisAppear(undefined, [uploadImagePlim, updateUserProfile]);
  const [proofs] = useState(createProofs);
  /** As the server knows the member by now: another tab or phone may have changed the contacts. */
  const [known, setKnown] = useState(record);

  const form = useForm({
    initial,
    validate: (draft) => problemsOf(draft, phoneCountry, isVerified),
    async onSubmit(draft) {
      const contacts = newContacts(draft, phoneCountry, known);
      const unproved = proofs.missingOf(contacts);
      if (unproved.email || unproved.phone) return askForProofs(unproved, isMounted);
      const outcome = await saveProfile({
        draft,
        phoneCountry,
        picture,
        proofs: proofs.of(contacts),
      });
      if (outcome.kind === 'refused') {
        proofs.refused(outcome);
        await learnContacts(draft);
      }
      if (!isMounted()) return;
      if (outcome.kind === 'accepted') NavigationService.goBack();
      else showError(outcome, { useServerMessage: true });
    },
  });
  /** Those that the member hasn't touched follow the server's. */
  async function learnContacts(draft: Draft) {
    const asked = await getProfileDetails({ userId: memberId() });
    const now = asked.kind === 'accepted' && asked.result;
    if (!now) return;
    const changed = newContacts(draft, phoneCountry, known);
    const { email, phoneNumber } = draftOf(now, phoneCountry);
    if (!changed.email) form.set('email', email);
    if (!changed.phone) form.set('phoneNumber', phoneNumber);
    setKnown(now);
  }
  const hear = useLatest((proof: Partial<Proofs>) => {
    const contacts = newContacts(form.get().values, phoneCountry, known);
    proofs.add(contacts, proof);
    const unproved = proofs.missingOf(contacts);
    if (!unproved.email && !unproved.phone) void form.submit();
  });
  useEffect(() => hearProofs(hear), [hear]);

  // What was verified can't be changed; what is missing or wrong has to be.
  const [problems] = useState(() => problemsOf(initial, phoneCountry, isVerified));
  return {
    form,
    countries: useCountries(),
    areas: useAreas(),
    ownCountry: { title: record.countryName ?? '', value: record.countryCode ?? '' },
    picture,
    setPicture,
    phoneCountry,
    setPhoneCountry: ({ alpha2Code, callingCodes }: CountryCode) =>
      setPhoneCountry({ alpha2Code: alpha2Code ?? '', callingCode: callingCodes ?? '' }),
    isFixed: (name: 'firstName' | 'lastName' | 'birthday' | 'gender') =>
      isVerified && (name === 'gender' ? initial.gender !== undefined : !problems[name]),
  };
}
