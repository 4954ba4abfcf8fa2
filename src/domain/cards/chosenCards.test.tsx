import { act, screen } from '@testing-library/react-native';
import { logoutAction, NavigationService, store } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { getCardList, removeCard } from './cardCases';
import { getCardListState } from './paymentSlice';

runSandbox();

const storeInfo = { fkUser: 2001, plimName: 'Harbour Coffee' };
const open = (name: 'scanQRCode' | 'paymentAtStoreEnterAmountScreen', params: object) =>
  act(async () => NavigationService.push(name, params));
const marked = () => screen.findByRole('radio', { checked: true });

it('begins at a store with the card that scanned last, as long as it is there', async () => {
  setUpStore();
  await sandbox.signIn();
  await getCardList({});
  const sandDollars = getCardListState(store.getState()).find((card) => card.accountType === 'SD');
  await renderScreen('scanQRCode', { sourceCard: sandDollars });
  await open('paymentAtStoreEnterAmountScreen', { storeInfo });
  expect(await marked()).toHaveTextContent(/Sand Dollar/);

  act(() => NavigationService.goBack());
  await act(() => removeCard({ accountToken: sandDollars?.tokenValue ?? '' }));
  await open('paymentAtStoreEnterAmountScreen', { storeInfo });
  expect(await marked()).toHaveTextContent(/Cash Card/);
  await act(async () => void store.dispatch(logoutAction()));
});
