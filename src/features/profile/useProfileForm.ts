import { useEffect, useRef, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { authSelectors, type CountryCode, NavigationService } from '@/core';
import { useDisAppear, useForm, useIsMounted, useLatest, useWhenInFront } from '@/common-ui';
import { useAreas, useCountries } from '@/domain/countries/useCountries';
import { KYCStatus } from '@/domain/identity/status';
import { getProfileAnew } from '@/domain/profile/profileCases';
import {
  askForProofs,
  type Contacts,
  createProofs,
  hearProofs,
  type Proofs,
} from './contacts/proofs';
import { changesOf, draftOf, phoneCountryOf, type ProfileRecord, updateOf } from './draft';
import type { Picture } from './picture';
import { updateUserProfile, uploadImagePlim } from './profileCases';
import { problemsOf } from './rules';
import { saveProfile } from './saveProfile';

/** The profile while it is edited. A new e-mail address or phone is proved before it is saved. */
export function useProfileForm(record: ProfileRecord) {
  const account = useSelector(authSelectors.getAccountInformation);
  const [phoneCountry, setPhoneCountry] = useState(() => phoneCountryOf(record, account));
  const [initial] = useState(() => draftOf(record, phoneCountry));
  const [before] = useState(() => updateOf(initial, phoneCountry));
  const [picture, setPicture] = useState<Picture>();
  const isVerified = record.kycStatus === KYCStatus.APPROVED_VERIFIED;
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const whenInFront = useWhenInFront();
  useDisAppear(undefined, [getProfileAnew, uploadImagePlim, updateUserProfile]);
  const [proofs] = useState(createProofs);
  /** The contacts that the last try was to save. */
  const wanted = useRef<Contacts>({ email: '', phone: '' });

  const form = useForm({
    initial,
    validate: (draft) => problemsOf(draft, phoneCountry, isVerified),
    async onSubmit(draft) {
      const changes = changesOf(updateOf(draft, phoneCountry), before);
      const outcome = await saveProfile({ changes, picture, proofs });
      if (outcome.kind === 'unproved') {
        wanted.current = outcome;
        return askForProofs(proofs.missingOf(outcome), navigation.isFocused);
      }
      if (outcome.kind === 'accepted') whenInFront(NavigationService.goBack);
      else if (isMounted()) showError(outcome, { useServerMessage: true });
    },
  });
  const hear = useLatest((proof: Partial<Proofs>) => {
    proofs.add(wanted.current, proof);
    const unproved = proofs.missingOf(wanted.current);
    if (!unproved.email && !unproved.phone) form.submit();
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
