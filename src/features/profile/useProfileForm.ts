import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { authSelectors, type CountryCode, NavigationService } from '@/core';
import { useDisAppear, useForm, useIsMounted, useLatest } from '@/common-ui';
import { useAreas, useCountries } from '@/domain/countries/useCountries';
import { KYCStatus } from '@/domain/identity/status';
import { askForProofs, createProofs, hearProofs, type Proofs } from './contacts/proofs';
import { draftOf, newContacts, phoneCountryOf, type ProfileRecord } from './draft';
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

  const form = useForm({
    initial,
    validate: (draft) => problemsOf(draft, phoneCountry, isVerified),
    async onSubmit(draft) {
      const contacts = newContacts(draft, phoneCountry, record);
      const unproved = proofs.missingOf(contacts);
      if (unproved.email || unproved.phone) return askForProofs(unproved, isMounted);
      const outcome = await saveProfile({
        draft,
        phoneCountry,
        picture,
        proofs: proofs.of(contacts),
      });
      if (outcome.kind === 'refused') proofs.refused();
      if (!isMounted()) return;
      if (outcome.kind === 'accepted') NavigationService.goBack();
      else showError(outcome, { useServerMessage: true });
    },
  });
  const hear = useLatest((proof: Partial<Proofs>) => {
    const contacts = newContacts(form.get().values, phoneCountry, record);
    proofs.add(contacts, proof);
    const unproved = proofs.missingOf(contacts);
    if (!unproved.email && !unproved.phone) void form.submit();
  });
  useEffect(() => hearProofs(hear), [hear]);

  // What was verified can't be changed; what is missing or wrong has to be.
  const [known] = useState(() => problemsOf(initial, phoneCountry, isVerified));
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
      isVerified && (name === 'gender' ? initial.gender !== undefined : !known[name]),
  };
}
