import { useSelector } from 'react-redux';
import { defineCase, PaymentGQL, showError } from '@/api';
import { type AuthRoot, authSelectors, NavigationService, useRouteParams } from '@/core';
import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { KYCStatus } from '@/domain/identity/status';

const getAccountLimitInfo = defineCase(
  'cardDetail/getAccountLimitInfo',
  PaymentGQL.GetAccountLimitInfo,
);

/** How much of each limit of a card is used. */
export function useAccountLimit() {
  const { cardInfo } = useRouteParams<'accountLimitScreen'>();
  const { tokenValue, accountType } = cardInfo;
  const account = useSelector((root: AuthRoot) => authSelectors.getAccountInformation(root));
  const limits = useItemDetail({
    threadId: `accountLimit/${tokenValue}`,
    ask: () => getAccountLimitInfo({ token: tokenValue ?? '', paymentMethod: accountType ?? '' }),
    tell: showError,
  });
  useAppear(() => limits.getItem(EGetItemsListStatus.BackgroundRefreshing));
  const { status } = account ?? {};
  return {
    limits,
    accountType,
    /** Whether documents would raise them. */
    canRaise: !!status && status !== KYCStatus.PENDING && status !== KYCStatus.APPROVED_VERIFIED,
    getVerified: () =>
      NavigationService.navigate('kycBenefitsScreen', { kycStatus: KYCStatus.LV1 }),
  };
}
