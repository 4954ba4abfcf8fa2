import { renderHook, waitFor } from '@testing-library/react-native';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { popups, setUpStore } from '../../../tests/store';
import { useCashback } from './useCashback';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const merchant = { fkUser: 2001 };
const figures = { grandTotal: 40 };

it('tells that the points of a payment can’t be had', async () => {
  await sandbox.change({
    operation: 'cashbackAmountByMerchantId',
    answer: { statusCode: 'closed' },
  });
  const { result } = renderHook(() => useCashback(merchant, figures));
  await waitFor(() => expect(popups.open?.message).toMatch(/error has occurred/));
  expect(result.current).toBeUndefined();
});
