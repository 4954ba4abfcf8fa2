import { AppService } from '@/core';
import { translate } from '../texts';
import { UnderReview } from './UnderReview';

/** People look at the documents. */
export default function KYCResultScreen() {
  const day = AppService.instance.moduleConfigs.kyc?.maxReviewingDays || 5;
  return <UnderReview message={translate('kyc.kycResult.reviewingInfo', { day })} />;
}
