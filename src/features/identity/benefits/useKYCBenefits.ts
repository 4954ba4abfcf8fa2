import { NavigationService, useRouteParams } from '@/core';
import { showError } from '@/api';
import { EGetItemsListStatus, useAppear, useDisAppear, useItemDetail } from '@/common-ui';
import { firstStep } from '@/domain/identity/ways';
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
    start() {
      offerBiometricsLater();
      NavigationService.navigate(firstStep());
    },
    skip() {
      offerBiometricsLater();
      Biometrics.requestEnableBiometricForLogin();
      NavigationService.goBack();
    },
  };
}
