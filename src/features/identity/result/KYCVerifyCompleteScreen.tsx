import { translate } from '../texts';
import { UnderReview } from './UnderReview';

/** The vendor looks at the documents, which takes minutes. */
export default function KYCVerifyCompleteScreen() {
  return <UnderReview message={translate('kyc.kycResult.reviewingKycInfo')} />;
}
