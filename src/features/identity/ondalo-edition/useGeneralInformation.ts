import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { type AuthRoot, authSelectors, confirmAndRun, store } from '@/core';
import { useDisAppear, useForm } from '@/common-ui';
import { Gender } from '../form/gender';
import { updateKycLevel2 } from '../identityCases';
import { isReceived, showReceived } from '../result/received';
import { submissionActions } from '../submissionSlice';
import { translate } from '../texts';
import { accountModelOf, problemsOf, type Person } from './account';
import { useCountry } from './useCountry';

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

export function useGeneralInformation() {
  const navigation = useNavigation();
  const account = useSelector((root: AuthRoot) => authSelectors.getAccountInformation(root));
  const { country, isLoading, load } = useCountry();
  useDisAppear(undefined, [updateKycLevel2]);

  const form = useForm({
    initial: nobody,
    validate: problemsOf,
    async onSubmit(person) {
      const known = await load();
      if (!known) return;
      const input = {
        userId: account?.idUsers ?? -1,
        accountModel: accountModelOf(person, known),
      };
      const outcome = await confirmAndRun(
        {
          title: translate('kyc.generalInformation.lbConfirmPopUp'),
          message: translate('kyc.generalInformation.lbConfirmRemind'),
          cancelButton: { text: translate('kyc.generalInformation.recheck') },
          confirmButton: { text: translate('continue') },
        },
        () => updateKycLevel2(input),
      );
      if (!outcome) return;
      if (!(await isReceived(outcome))) return showError(outcome);
      store.dispatch(submissionActions.sent());
      // Who has gone elsewhere meanwhile stays there.
      if (navigation.isFocused()) showReceived('kycResultScreen');
    },
  });
  return { form, country, isLoading, load };
}
