import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { type AuthRoot, authSelectors, confirmAndRun, store } from '@/core';
import { useDisAppear, useForm } from '@/common-ui';
import { birthdayOf } from '@/domain/profile/birthday';
import { Gender } from '@/domain/profile/GenderField';
import { findKycStatusCase } from '@/features/sign-in/offers';
import { updateKycLevel2 } from '../identityCases';
import { isReceived, sendIfWanted, showReceived } from '../result/received';
import { getSubmission, submissionActions, type SubmissionRoot } from '../submissionSlice';
import { translate } from '../texts';
import { accountModelOf, namesIn, problemsOf, type Person } from './account';
import { askForCountry, useCountry } from './useCountry';

const nobody: Person = {
  firstName: '',
  lastName: '',
  phone: '',
  email: '',
  gender: Gender.male,
  birthday: undefined,
  island: '',
  streetAddress: '',
  settlement: '',
  fullPhone: '',
};

type Root = AuthRoot & SubmissionRoot;

/** Who the member was when the documents were sent before; a first submission starts empty. */
function usePersonBefore(): Person {
  const { earlier } = useSelector((root: Root) => getSubmission(root));
  const account = useSelector((root: Root) => authSelectors.getAccountInformation(root));
  if (!earlier) return nobody;
  const phone = account?.phoneNumber ?? '';
  return {
    ...nobody,
    ...namesIn(earlier.fullName ?? '', account),
    phone,
    fullPhone: phone,
    email: account?.email ?? '',
    gender: Number(earlier.gender ?? Gender.male),
    birthday: birthdayOf(earlier.dob),
    island: earlier.state ?? '',
    streetAddress: earlier.street ?? '',
  };
}

export function useGeneralInformation() {
  const navigation = useNavigation();
  const account = useSelector((root: Root) => authSelectors.getAccountInformation(root));
  const before = usePersonBefore();
  const { country, isLoading, reload } = useCountry();
  useDisAppear(undefined, [findKycStatusCase, updateKycLevel2]);

  const form = useForm({
    initial: before,
    validate: problemsOf,
    async onSubmit(person) {
      const asked = country
        ? ({ kind: 'accepted', result: country } as const)
        : await askForCountry();
      if (asked.kind !== 'accepted') return showError(asked);
      const input = {
        userId: account?.idUsers ?? -1,
        accountModel: accountModelOf(person, asked.result),
      };
      const outcome = await confirmAndRun(
        {
          title: translate('kyc.generalInformation.lbConfirmPopUp'),
          message: translate('kyc.generalInformation.lbConfirmRemind'),
          cancelButton: { text: translate('kyc.generalInformation.recheck') },
          confirmButton: { text: translate('continue') },
        },
        () => sendIfWanted(() => updateKycLevel2(input)),
      );
      if (!outcome) return;
      if (!(await isReceived(outcome))) return showError(outcome);
      store.dispatch(submissionActions.sent());
      showReceived('kycResultScreen', navigation);
    },
  });
  return { form, country, isLoading, reload };
}
