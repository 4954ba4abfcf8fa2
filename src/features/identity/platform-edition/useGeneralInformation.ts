import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { showError, statusCodeOf, type Outcome } from '@/api';
import { AppConfig, type AuthRoot, authSelectors, PopupManager, store } from '@/core';
import { useDisAppear, useForm, type Form } from '@/common-ui';
import { useAreas, useCountries } from '@/domain/countries/useCountries';
import { birthdayOf } from '@/domain/profile/birthday';
import { findKycStatusCase } from '@/features/sign-in/offers';
import { chosenBefore } from '../form/rules';
import { sendKycVerification } from '../identityCases';
import { isReceived, sendIfWanted, showReceived } from '../result/received';
import { getSubmission, submissionActions, type SubmissionRoot } from '../submissionSlice';
import { translate } from '../texts';
import { useEthnicGroups } from './useEthnicGroups';
import { problemsOf, regionIn, verificationOf, type Person } from './verification';

type Root = AuthRoot & SubmissionRoot;

/** Who the member was when the documents were sent before; a first submission starts empty. */
function usePersonBefore(
  { countries }: ReturnType<typeof useCountries>,
  areas: ReturnType<typeof useAreas>,
  groups: string[],
): Person {
  const { earlier } = useSelector((root: Root) => getSubmission(root));
  const account = useSelector((root: Root) => authSelectors.getAccountInformation(root));

  const ownCountry =
    earlier?.country || account?.locale?.alpha2Code || AppConfig.DEFAULT_ALPHA2CODE;
  const country = countries.some(({ alpha2Code }) => alpha2Code === ownCountry) ? ownCountry : '';
  const area = chosenBefore(areas.areasOf(country), earlier?.state, (known) => [
    known.name,
    known.alpha2Code,
  ]);
  const ownName = [account?.fname, account?.lname].map((name) => name?.trim()).filter(Boolean);
  return {
    fullName: earlier ? (earlier.fullName ?? ownName.join(' ')) : '',
    ethnic: chosenBefore(groups, earlier?.ethnicGroup, (group) => [group]) ?? '',
    gender: Number((earlier && (earlier.gender ?? account?.gender)) ?? 0),
    birthday: earlier && birthdayOf(earlier.dob || account?.birthday),
    country,
    // Elsewhere the server holds the city as the state.
    area: (country === 'GY' ? regionIn(earlier) : area?.name) ?? '',
    city: earlier?.city ?? '',
    zipCode: earlier?.zip ?? '',
    streetAddress: earlier?.street ?? '',
    ssn: earlier?.ssn ?? '',
  };
}

const numberIsTaken = (outcome: Outcome<unknown>) =>
  statusCodeOf(outcome) === 'kyc_ssn_has_been_registered';

export function useGeneralInformation() {
  const navigation = useNavigation();
  const countries = useCountries();
  const areas = useAreas();
  const ethnic = useEthnicGroups();
  const before = usePersonBefore(countries, areas, ethnic.groups);
  useDisAppear(undefined, [findKycStatusCase, sendKycVerification]);

  async function send(person: Person) {
    const submission = getSubmission(store.getState<Root>());
    try {
      return await sendKycVerification(await verificationOf(person, submission));
    } catch (error) {
      // A picture could not be read.
      return { kind: 'refused', failure: error as Error } as const;
    }
  }

  const form: Form<Person> = useForm({
    initial: before,
    validate: problemsOf,
    async onSubmit(person) {
      const outcome = await sendIfWanted(() => send(person));
      if (!outcome) return;
      if (await isReceived(outcome)) {
        store.dispatch(submissionActions.sent());
        showReceived('kycResultScreen', navigation);
      } else if (numberIsTaken(outcome)) {
        const message = translate('kyc.documentInstruction.msgErrorSSNSubmitKyc');
        PopupManager.instance?.show({
          title: translate('kyc.documentInstruction.titleConfirmFail'),
          message,
          onGone: () => form.refuse('ssn', message),
        });
      } else showError(outcome);
    },
  });
  return { form, countries, areas, ethnic };
}
