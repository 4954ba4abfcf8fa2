import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  AppConfigurationActions,
  defaultModuleConfiguration,
  handOver,
  NavigationService,
  store,
} from '@/core';
import type { HeldGiftCardRecord } from '@/domain/gift-cards/giftCardCases';
import { forgetSimulation, simulate } from '@/platform/simulation';
import { openRoute, renderFrame, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { buyGiftCardByMoney, getGiftCardById } from './giftCardCases';
import { type GiftCardSaleDetail, priceOf, withKnown } from './purchase';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

async function press(text: string) {
  const found = await screen.findByText(text);
  await act(async () => void fireEvent.press(found));
}
async function pay() {
  await waitFor(() => expect(screen.getByText('Pay')).toBeEnabled());
  await press('Pay');
  for (const digit of '1234')
    fireEvent.press(await screen.findByTestId(`pin_drawer_keyboard_numeric_${digit}`));
}
const inputOf = async (operation: string) =>
  (await sandbox.requests(operation)).map(
    ({ variables }) => (variables as { input: object }).input,
  );

it.each([
  [25, 10, 22.5],
  [19.99, 15, 16.99],
  [10.1, null, 10.1],
  [25, 150, 0],
])('%s less %s %% is charged as it is shown', (amount, discount, price) => {
  expect(priceOf({ discount } as GiftCardSaleDetail, amount)).toBe(price);
});

it.each([null, undefined])(
  'keeps what a list has told of a gift card whose own record says %p',
  (none) => {
    const known = { idGiftItem: '20010', minValue: 10, maxValue: 500 };
    const sold = { idGiftItem: none, minValue: none, maxValue: none } as GiftCardSaleDetail;
    expect(withKnown(sold, known)).toEqual(known);
  },
);

it('reaches the one who was chosen, though his number is also that of the buyer’s wallet', async () => {
  const giftCard = await getGiftCardById({ id: 20010 });
  if (giftCard.kind !== 'accepted') throw new Error('There is no gift card');
  const order = { giftCard: giftCard.result, amount: 25, total: 22.5, memo: '', pin: '1234' };
  const card = { tokenValue: 'card-1001-0', accountType: 'VP' };
  const [buyersWallet, bensWallet] = [8001, 8003];
  for (const recipient of [
    { fkUser: buyersWallet, idPlims: bensWallet },
    { fkUser: buyersWallet, email: 'ann@example.com' },
  ])
    expect(await buyGiftCardByMoney({ ...order, card, recipient })).toMatchObject({
      result: { amount: 22.5 },
    });

  const common = {
    amount: '22.5',
    amountOrigin: '25',
    giftId: '20010',
    isGiftPlim: '1',
    merchantId: '2001',
    senderPlimId: '8001',
    userId: '1001',
    sourceCardToken: 'card-1001-0',
    paymentMethod: 'VP',
    memo: '',
  };
  expect(await inputOf('buyGiftCardByMoney')).toMatchObject([
    { ...common, receiverPlimId: '8003' },
    { ...common, receiverPlimId: '8001' },
  ]);
});

it('leaves out what a gift card doesn’t tell of itself', async () => {
  const giftCard = { idGiftItem: 20010, isGiftPlim: null, fkUser: null } as GiftCardSaleDetail;
  const card = { tokenValue: 'card-1001-0', accountType: 'VP' };
  const recipient = { idPlims: 8003 };
  await buyGiftCardByMoney({
    giftCard,
    amount: 25,
    total: 25,
    memo: '',
    pin: '1234',
    card,
    recipient,
  });
  const [sent] = await inputOf('buyGiftCardByMoney');
  expect(sent).toEqual({
    ...{ amount: '25', amountOrigin: '25', giftId: '20010', memo: '', walletPin: '1234' },
    ...{ senderPlimId: '8001', receiverPlimId: '8003', userId: '1001' },
    ...{ sourceCardToken: 'card-1001-0', paymentMethod: 'VP' },
  });
});

const purchase = {
  id: '1',
  giftCard: {
    ...{ idGiftItem: 20010, fkUser: 2001, minValue: 25, maxValue: 25, discount: 10 },
  } as GiftCardSaleDetail,
  amount: 25,
  memo: '',
  recipient: { idPlims: 8003 },
};

it.each([
  [5_250, 'GYD 5,250.00'],
  [null, 'USD 22.50'],
])('has a price keep its currency, and a receipt of %p its own', async (amount, told) => {
  const giftCard = { ...purchase.giftCard, locale: { currency: 'USD' } } as GiftCardSaleDetail;
  await renderScreen('giftCardConfirmationScreen', { purchase: { ...purchase, giftCard } });
  const total = () => screen.getByTestId('payment_confirmation_total_value');
  await waitFor(() => expect(total()).toHaveTextContent('USD 22.50'));
  const result = { amount, currency: 'GYD' };
  await sandbox.change({ operation: 'buyGiftCardByMoney', answer: { result } });
  await pay();
  await screen.findByText(told);
});

it('calls nobody without a card whose cards can’t be had at the moment', async () => {
  await sandbox.change({ operation: 'getWalletCards', status: 500 });
  await renderScreen('giftCardConfirmationScreen', { purchase });
  await screen.findByText('Try Again');
  expect(screen.queryByText(/None of your cards/)).toBeNull();
});

it('leads a buyer whose merchant has been closed to the gift cards of others', async () => {
  const configs = defaultModuleConfiguration;
  store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  renderFrame();
  await waitFor(() => expect(openRoute()).toBe('HomeTab'));
  await act(async () => NavigationService.push('giftCardConfirmationScreen', { purchase }));
  await sandbox.change({
    operation: 'buyGiftCardByMoney',
    answer: { statusCode: 'account_deactivated' },
  });
  await pay();
  await screen.findByText(/explore other stores/);
  await press('OK');
  await waitFor(() => expect(openRoute()).toBe('shoppingScreen'));
});

it('sells none for somebody whom the platform tells without a number', async () => {
  const result = [{ name: 'Cleo Moss', fkUser: 1003, idPlims: null }];
  await sandbox.change({
    operation: 'getSearchPeopleAndbusinessPlimLinqoByName',
    answer: { result },
  });
  await renderScreen('giftCardInfoScreen', { giftCard: { idGiftPlim: 20010 } as never });
  fireEvent.press(await screen.findByTestId('gift_card_recipient_button'));
  const search = await screen.findByTestId('searchBar/input');
  fireEvent.changeText(search, 'Cleo');
  fireEvent(search, 'submitEditing', { nativeEvent: { text: 'Cleo' } });
  await press('Cleo Moss');
  await press('Buy Now');
  expect(await screen.findByText('Please select Recipient.')).toBeVisible();
  expect(openRoute()).toBe('giftCardInfoScreen');
});

it('says that a gift card is no longer sold, and sells it no more', async () => {
  const notFound = { answer: { statusCode: 'gift_card_not_found' } };
  await sandbox.change({ operation: 'buyGiftCardByMoney', ...notFound });
  const giftCard = { idGiftPlim: 20010, minValue: 25, maxValue: 25 };
  await renderScreen('giftCardInfoScreen', { giftCard });
  await screen.findByText('About');
  await act(async () => NavigationService.push('giftCardConfirmationScreen', { purchase }));
  await waitFor(() => expect(screen.getByText('Pay')).toBeEnabled());
  await sandbox.change({ operation: 'getGiftCardById', ...notFound, times: 9 });
  await pay();
  await screen.findByText('This gift card is no longer sold.');
  await press('OK');
  await waitFor(() => expect(openRoute()).toBe('giftCardInfoScreen'));
  await screen.findByText('This gift card is no longer sold.');
  expect(await screen.findByRole('button', { name: 'Buy Now' })).toBeDisabled();
});

it('asks for the places of a gift card only where it has some, and lists thousands at once', async () => {
  await sandbox.change({
    operation: 'getNumberOfRedeemableLocations',
    answer: { result: 2_000 },
  });
  const giftCard = { idTransaction: 100100, scope: 'INTERNATIONAL', isGiftPlim: 1 };
  for (const scope of ['INTERNATIONAL', null]) {
    await act(async () => NavigationService.goBack());
    handOver('giftCardDetailScreen', {
      giftCardData: { ...giftCard, scope } as HeldGiftCardRecord,
    });
    await renderScreen('giftCardDetailScreen');
  }
  await press('Redeemable Locations (2000)');
  await screen.findByText('1 Bay Street, Nassau');
  const asked = { giftCardId: 100100, giftCardType: 1, redeemOption: 'MY_BUSINESS' };
  expect(await inputOf('getNumberOfRedeemableLocations')).toEqual([asked]);
  expect(await inputOf('getListRedeemableLocations')).toMatchObject([{ ...asked, pageIndex: 0 }]);
});

it('covers no code at a till because the places could not be counted', async () => {
  await sandbox.change({ operation: 'getNumberOfRedeemableLocations', status: 500 });
  const giftCardData = { idTransaction: 100100, scope: null, isGiftPlim: 1 };
  handOver('giftCardDetailScreen', { giftCardData: giftCardData as HeldGiftCardRecord });
  await renderScreen('giftCardDetailScreen');
  await screen.findByText('Redeemable Locations');
  const again = await screen.findByText('Try Again');
  expect(screen.queryByText('OK')).toBeNull();
  fireEvent.press(again);
  await screen.findByText(/^Redeemable Locations \(\d+\)$/);
});

it('tells of the last 31 days, and of what is still to come by a clock that is behind', async () => {
  await renderScreen('redemptionHistoryScreen');
  await screen.findByText('-BSD 4.50');
  const now = new Date();
  const day = (back: number) => new Date(now.getFullYear(), now.getMonth(), now.getDate() - back);
  const [first] = await inputOf('getGiftCardRedemptionHistory');
  expect(first).toEqual({
    startTimestamp: day(31).getTime(),
    endTimeStamp: day(-2).getTime() - 1,
    pageIndex: 0,
    pageSize: 20,
    type: 'GiftCardRedeemTransaction',
    userId: 1001,
  });
});

const allButDate = [
  ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate'] as const),
  ...(['clearImmediate', 'nextTick', 'queueMicrotask', 'performance'] as const),
];

it('goes on with the new day where the history is left open over midnight', async () => {
  const day = (ahead: number) => {
    const now = new Date();
    return new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead).getTime();
  };
  const [midnight, end] = [day(0), day(2) - 1];
  jest.useFakeTimers({ now: midnight - 60_000, doNotFake: allButDate });
  await renderScreen('redemptionHistoryScreen');
  await screen.findByText('-BSD 4.50');
  jest.setSystemTime(midnight + 60_000);
  await act(async () => simulate({ appState: 'background' }));
  await waitFor(async () =>
    expect((await inputOf('getGiftCardRedemptionHistory')).at(-1)).toMatchObject({
      endTimeStamp: end,
    }),
  );
  jest.useRealTimers();
  forgetSimulation();
});
