import { useEffect, useEffectEvent } from 'react';
import { showError } from '@/api';
import { AppConfig, formatDate, PhoneUtils } from '@/core';
import { authTells, useDisAppear, useForm, useFormState } from '@/common-ui';
import { useAreas, useCountries } from '@/domain/countries/useCountries';
import {
  getUserProfileDetailCase,
  loginSessionViaWSO2TokenCase,
  loginV2Case,
} from '@/features/sign-in/offers';
import { newcomer } from '../newcomer';
import { registerUser } from '../registrationCases';
import { isStillToRegister, signInNewMember } from './signInNewMember';
import { type BasicInfo, problemsOf } from './rules';

const nothingYet: BasicInfo = {
  firstName: '',
  lastName: '',
  publicName: '',
  gender: '',
  birthDay: undefined,
  country: AppConfig.DEFAULT_ALPHA2CODE,
  island: '',
};

/** All that the steps have gathered, as the server takes it. */
function registrationOf({ birthDay, island, ...info }: BasicInfo) {
  const { email, nonceEmail, noncePhone, password, pin, phone } = newcomer.get();
  const phoneNumber = PhoneUtils.joinCallingCode(phone.callingCode, phone.phoneNumber);
  return {
    ...info,
    ...(island && { island }),
    birthDay: birthDay ? formatDate(birthDay, 'YYYY-MM-DD') : '',
    email,
    nonceEmail,
    noncePhone,
    password,
    walletPin: pin,
    phoneNumber,
    phoneInfo: { ...phone, phoneNumber },
  };
}

export function useBasicInfo() {
  const countries = useCountries({ orAll: true });
  const areas = useAreas();
  // Another PIN or password would come too late.
  useDisAppear(undefined, [
    registerUser,
    loginV2Case,
    loginSessionViaWSO2TokenCase,
    getUserProfileDetailCase,
  ]);
  const form = useForm<BasicInfo>({
    initial: nothingYet,
    validate: problemsOf,
    ...authTells,
    async onSubmit(info) {
      if (!(await isStillToRegister())) return;
      const { email, password, pin } = newcomer.get();
      const outcome = await registerUser(registrationOf(info));
      if (outcome.kind === 'unknown') newcomer.tell({ sent: { email, password, pin } });
      if (outcome.kind === 'accepted') await signInNewMember(outcome.result ?? {});
      else showError(outcome, { useServerMessage: true });
    },
  });
  const country = useFormState(form, ({ values }) => values.country);
  const loadAreas = useEffectEvent(areas.load);
  useEffect(() => void loadAreas(country), [country]);
  return {
    form,
    countries,
    areas,
    country,
    chooseCountry(chosen: string) {
      if (chosen === country) return;
      form.set('country', chosen);
      form.set('island', '');
    },
  };
}
