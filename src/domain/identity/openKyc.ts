import { AppService, NavigationService, PopupManager } from '@/core';
import type { StatusLook } from './look';
import { translate } from './texts';
import { anotherTry } from './ways';

const askForPatience = () =>
  void PopupManager.instance?.show({
    title: translate('more.lblKycPending'),
    message: translate('kyc.kycResult.reviewingInfo', {
      day: AppService.instance.moduleConfigs.kyc?.maxReviewingDays || 5,
    }),
    confirmButton: { text: translate('ok') },
  });

/** Leads the member to what can be done about the status of their identity. */
export function openKyc(kycStatus: string, { leadsTo }: StatusLook) {
  if (leadsTo === 'patience') askForPatience();
  else if (leadsTo === 'benefits') NavigationService.navigate('kycBenefitsScreen', { kycStatus });
  else NavigationService.navigate(anotherTry());
}
