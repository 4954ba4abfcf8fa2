import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { type AuthRoot, authSelectors, handOver, NavigationService } from '@/core';
import { useDisAppear, useForm, type Form } from '@/common-ui';
import { useAreas, useCountries } from '@/domain/countries/useCountries';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { birthdayOf } from '@/domain/profile/birthday';
import { findKycStatusCase } from '@/features/sign-in/offers';
import { chosenBefore } from '../form/rules';
import { initializeKycToken } from '../identityCases';
import { sendIfWanted } from '../result/received';
import { problemsOf, sessionOf, type Person } from './session';

type Home = { country: string; island: string };

/** Where the member lives, as the platform knows it; nowhere where it doesn't answer. */
function useHome(userId: number | undefined) {
  const [home, setHome] = useState<Home>();
  const ask = useEffectEvent(() =>
    getProfileDetails({ userId }).then((outcome) => {
      const { countryCode, island } = (outcome.kind === 'accepted' && outcome.result) || {};
      setHome({ country: countryCode?.toUpperCase() ?? '', island: island ?? '' });
    }),
  );
  useEffect(() => void ask(), []);
  return home;
}

/** The first step with the outside vendor. */
export function useKYCGeneralInfo() {
  const navigation = useNavigation();
  const account = useSelector((root: AuthRoot) => authSelectors.getAccountInformation(root));
  const home = useHome(account?.idUsers);
  const countries = useCountries();
  const areas = useAreas();
  useDisAppear(undefined, [findKycStatusCase, initializeKycToken]);

  const isServed = countries.countries.some(({ alpha2Code }) => alpha2Code === home?.country);
  const country = (isServed && home?.country) || '';
  const form: Form<Person> = useForm({
    initial: {
      firstName: account?.fname ?? '',
      lastName: account?.lname ?? '',
      birthday: birthdayOf(account?.birthday),
      country,
      area: chosenBefore(areas.areasOf(country), home?.island, ({ name }) => [name])?.name ?? '',
      city: '',
      streetAddress: '',
      zipCode: '',
    },
    validate: problemsOf,
    async onSubmit(person) {
      const outcome = await sendIfWanted(() => initializeKycToken(sessionOf(person)));
      if (!outcome) return;
      if (outcome.kind !== 'accepted') return showError(outcome);
      // Who has gone elsewhere meanwhile stays there.
      if (!navigation.isFocused()) return;
      handOver('kycDocumentInstructionScreen', { token: outcome.result });
      NavigationService.push('kycDocumentInstructionScreen');
    },
  });
  return { form, countries, areas, isLoading: !home || countries.isLoading };
}
