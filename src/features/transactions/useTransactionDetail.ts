import { useRouteParams } from '@/core';
import { useItemDetail } from '@/common-ui';
import { getUserTransactionsDetail } from '@/domain/transactions/transactionCases';

/** The transaction that the screen was opened for, as the server tells it now. */
export function useTransactionDetail() {
  const { id, cardToken } = useRouteParams<'transactionDetails'>();
  const detail = useItemDetail({
    threadId: `transaction/${id}`,
    ask: () => getUserTransactionsDetail({ id, cardToken }),
    renewOn: ['return'],
  });
  return detail;
}
