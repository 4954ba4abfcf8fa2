import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import { showError } from '@/api';
import { EGetItemsListStatus, useAppear, useDisAppear, useItemDetail } from '@/common-ui';
import { findFirstStep } from '@/domain/identity/ways';
import { Biometrics } from '@/features/biometrics/offers';
import { getKycLimitInfo } from '../identityCases';

/** What verification brings, and the way into it. */
export function useKYCBenefits() {
  const { kycStatus, fromRegisterRoute = false } = useRouteParams<'kycBenefitsScreen'>();
  const limits = useItemDetail({
    threadId: 'kycLimitInfo',
    ask: getKycLimitInfo,
    tell: showError,
  });
  useAppear(() => limits.getItem(EGetItemsListStatus.BackgroundRefreshing));
  const navigation = useNavigation();
  const [isStarting, setStarting] = useState(false);

  /** Registration has put the offer off, so as not to ask two things at once. */
  function offerBiometricsLater() {
    if (fromRegisterRoute) Biometrics.userBiometricRequestStatus = 'none';
  }
  // The phone's own way back skips it, too.
  useDisAppear(offerBiometricsLater);
  return {
    kycStatus,
    fromRegisterRoute,
    limits,
    isStarting,
    async start() {
      setStarting(true);
      const step = await findFirstStep();
      setStarting(false);
      // Who has gone elsewhere meanwhile stays there.
      if (!navigation.isFocused()) return;
      if (step.kind !== 'accepted') return showError(step);
      offerBiometricsLater();
      NavigationService.navigate(step.result);
    },
    skip() {
      offerBiometricsLater();
      Biometrics.requestEnableBiometricForLogin();
      NavigationService.goBack();
    },
  };
}
