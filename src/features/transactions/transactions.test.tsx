import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showError, tellNext } from '@/api';
import { MoneyUnconfirmed } from '@/api/errors';
import { untold } from '@/api/untold';
import { appEvents, ApplicationActions, EventKeys, NavigationService } from '@/core';
import { keepMoneyFresh } from '@/domain/paying/keepMoneyFresh';
import { forgetTransactionsInDoubt } from '@/domain/transactions/threads';
import { copyText } from '@/platform/clipboard';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore, storeNow } from '../../../tests/store';
import { faultOf, FilterTransaction, periodOf } from './filter';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => undefined) }));

const operation = 'getUserTransactions2';
const [cash, sand, credit] = ['card-1001-0', 'card-1001-1', 'card-1001-2'];

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const asked = async () =>
  (await sandbox.requests(operation)).map(
    ({ variables }) => (variables as { input: object }).input,
  );
const rows = () => screen.queryAllByTestId('transaction_item');
const press = (name: string) => fireEvent.press(screen.getByText(name));
// The text stands before the mark of fields that must be filled.
const textOf = ({ props }: { props: { children?: unknown } }) => [props.children].flat()[0];
const row = (target: string, more: object = {}) => ({
  tranasctionId: target,
  category: 'transfer_money_to',
  target,
  date: '2026-05-05T12:00:00Z',
  ...more,
});
const answerWith = (content: object[]) =>
  sandbox.hold({ operation, answer: { result: { content } } });

// The first of this file: the kinds are asked for once.
it('leads to the card that has paid, and shows no other one’s history before', async () => {
  const lookUp = async () => {
    untold.leaves('payment', { id: 1001, username: 'ann@example.com', cardToken: credit });
    act(tellNext);
    await act(async () => press('View Transactions'));
  };
  await renderScreen('transactionDetails', { id: '1001000010' });
  const cards = await sandbox.hold({ operation: 'getWalletCards' });
  await lookUp();
  await cards.asked();
  // Beside the cards, and not after them.
  await waitFor(async () =>
    expect(await sandbox.requests('getTransactionCategoryList')).toHaveLength(1),
  );
  await cards.comes();
  await screen.findByText('Donate to project Clean Reefs');
  expect(await sandbox.requests('getTransactionCategoryList')).toHaveLength(1);

  press('Cash Card *5526');
  await screen.findByText('Pay bill at Island Power');
  await lookUp();
  await screen.findByText('Donate to project Clean Reefs');
  const tokens = (await asked()).map((input) => (input as { cardToken: string }).cardToken);
  expect([...new Set(tokens)]).toEqual([credit, cash]);
  expect(tokens.at(-1)).toBe(credit);
});

it('waits for a card that has paid and isn’t among those that are remembered', async () => {
  await renderScreen('transactionHistoryScreen', { cardToken: credit });
  await screen.findByText('Donate to project Clean Reefs');
  act(() => NavigationService.goBack());
  await waitFor(() => expect(openRoute()).not.toBe('transactionHistoryScreen'));
  await sandbox.changeMember({ email: 'ann@example.com', newCreditCard: true });
  const added = 'card-1001-3';
  untold.leaves('payment', { id: 1001, username: 'ann@example.com', cardToken: added });
  act(tellNext);
  const cards = await sandbox.hold({ operation: 'getWalletCards' });
  await act(async () => press('View Transactions'));
  await cards.asked();
  expect(await asked()).toMatchObject([{ cardToken: credit }]);
  await cards.comes();
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  expect(await asked()).toMatchObject([{ cardToken: credit }, { cardToken: added }]);
});

it('shows the card that was tapped last, whichever answer comes last', async () => {
  await renderScreen('transactionHistoryScreen', { cardToken: sand });
  await screen.findByText('Receive money from Palm Grocers');
  const late = await sandbox.hold({ operation });
  press('Cash Card *5526');
  await late.asked();
  press('Credit/Debit Card *5600');
  await screen.findByText('Donate to project Clean Reefs');
  await late.comes();
  expect(screen.queryByText('Pay bill at Island Power')).toBeNull();
  expect(await asked()).toMatchObject([sand, cash, credit].map((cardToken) => ({ cardToken })));
});

it('puts each transaction under the month that it had on the clocks here', async () => {
  const at = (...moment: [number, number, number, number, number]) =>
    new Date(...moment).toISOString();
  const answer = await answerWith([
    row('Ann', { date: at(2026, 11, 1, 0, 0) }),
    row('Ben', { date: at(2026, 10, 30, 23, 59) }),
    row('Cat', { date: String(new Date(2026, 11, 31, 23, 59).getTime()) }),
  ]);
  await renderScreen('transactionHistoryScreen');
  await answer.comes();
  expect(rows()).toHaveLength(3);
  const texts = screen.getAllByText(/^[A-Z][a-z]+ 2026$|^Transfer money/).map(textOf);
  expect(texts).toEqual([
    'December 2026',
    'Transfer money to Ann',
    'Transfer money to Cat',
    'November 2026',
    'Transfer money to Ben',
  ]);
});

it('asks for what the filter says once it is applied, and for all again once it is cleared', async () => {
  await renderScreen('transactionHistoryScreen');
  await waitFor(() => expect(rows().length).toBeGreaterThan(1));
  const openFilter = () => fireEvent.press(screen.getByTestId('transaction_filter'));
  openFilter();
  press('Custom');
  press('Apply');
  screen.getByText(/At least one of the fields/);

  const now = new Date();
  const month = screen.getAllByText(/^[A-Z][a-z]{2} \d{4}$/)[1]!;
  fireEvent.press(month);
  fireEvent.press(screen.getByTestId('transaction_category_button'));
  fireEvent.press(await screen.findByText('Transfers'));
  await screen.findByText('Apply');
  // As a busy phone hands them over.
  act(() => {
    press('Failed');
    press('Apply');
  });
  await screen.findByText('No results found');
  const first = new Date(now.getFullYear(), now.getMonth() - 1, 1);
  expect((await asked()).at(-1)).toMatchObject({
    type: 'MoneyTransferTransaction',
    status: 'FAIL',
    startTimestamp: first.getTime(),
    endTimeStamp: new Date(now.getFullYear(), now.getMonth(), 1).getTime() - 1,
  });

  openFilter();
  press('Clear Filter');
  press('Apply');
  await waitFor(async () => {
    const last = (await asked()).at(-1);
    expect(last).toMatchObject({ type: '', cardToken: cash });
    expect(last).not.toHaveProperty('status');
  });
  await waitFor(() => expect(rows().length).toBeGreaterThan(1));
});

it('keeps the days of its own that a filter has when they are chosen once more', async () => {
  await renderScreen('transactionHistoryScreen');
  await waitFor(() => expect(rows().length).toBeGreaterThan(1));
  fireEvent.press(screen.getByTestId('transaction_filter'));
  press('Custom');
  fireEvent.press(screen.getByLabelText('From'));
  await act(async () => fireEvent.press(screen.getByTestId('_done_button')));
  fireEvent.press(await screen.findByText('Custom'));
  press('Apply');
  const today = new Date().setHours(0, 0, 0, 0);
  await waitFor(async () =>
    expect((await asked()).at(-1)).toMatchObject({ startTimestamp: today }),
  );
});

it.each([
  [undefined, undefined, /At least one/],
  ['2026-03-10T00:00', '2026-03-05T23:59:59.999', /should be greater/],
  ['2026-03-05T00:00', '2026-03-05T23:59:59.999', /^$/],
  [undefined, '2026-03-05T23:59:59.999', /^$/],
])('judges the days from %s to %s', (from, to, fault) => {
  const day = (text?: string) => (text ? new Date(text) : undefined);
  expect(faultOf(periodOf({ startDate: day(from), endDate: day(to) }))).toMatch(fault);
});

it('names a filter by what it narrows, and by nothing that was chosen before', () => {
  const filter = new FilterTransaction();
  filter.update({ category: 'bill_pay', status: 'FAIL' });
  filter.update({ category: 'top_up', status: '' });
  const all = { paymentMethod: 'All', time: 'All', status: 'All' };
  expect(filter.toJson()).toEqual({ ...all, category: 'top_up' });
});

it('never shows the list from before to who looks for an unconfirmed payment', async () => {
  forgetTransactionsInDoubt();
  await renderScreen('transactionHistoryScreen', { cardToken: credit });
  await screen.findByText('Donate to project Clean Reefs');
  act(() => NavigationService.goBack());
  await waitFor(() => expect(openRoute()).not.toBe('transactionHistoryScreen'));

  const late = await answerWith([row('Ben'), row('Ann')]);
  await act(async () => appEvents.emit(EventKeys.moneyUnconfirmed));
  const card = { tokenValue: credit };
  act(() => showError({ kind: 'unknown', failure: new MoneyUnconfirmed() }, { card }));
  press('View Transactions');
  await waitFor(() => expect(openRoute()).toBe('transactionHistoryScreen'));
  await late.asked();
  expect(rows()).toHaveLength(0);
  await late.comes();
  screen.getByText('Transfer money to Ben');
  expect((await asked()).at(-1)).toMatchObject({ cardToken: credit, pageIndex: 1 });
});

it('fills the page of a card again that was open when a payment was lost', async () => {
  forgetTransactionsInDoubt();
  const card = { tokenValue: sand, accountType: 'SD', last4: '5563' };
  await renderScreen('cashCardDetailScreen', { card });
  await screen.findByText('Load from Cash Card *5526');
  expect(await asked()).toHaveLength(1);
  press('View All');
  await waitFor(() => expect(openRoute()).toBe('transactionHistoryScreen'));
  await act(async () => appEvents.emit(EventKeys.moneyUnconfirmed));
  act(() => NavigationService.goBack());
  await waitFor(() => expect(openRoute()).toBe('cashCardDetailScreen'));
  await screen.findByText('Load from Cash Card *5526');
});

it('names a Master cash card by its digits among its latest transactions', async () => {
  await sandbox.change({ operation, answer: { result: { content: [row('Ben')] } } });
  const card = { tokenValue: 'card-9', accountType: 'MASTER_VP', last4: '1234' };
  await renderScreen('cashCardDetailScreen', { card });
  await screen.findByText('Credit/Debit Card *1234');
});

describe('a transaction in full', () => {
  const tell = (result: object) =>
    sandbox.change({ operation: 'getTransactionById2', answer: { result } });
  const fields = () =>
    Object.fromEntries(
      screen
        .getAllByTestId(/^transaction_(?!details|copy)/)
        .map((text) => [text.props.testID.replace('transaction_', ''), textOf(text)]),
    );
  const common = {
    referenceId: 'REF1',
    netAmount: '-BSD 5.00',
    last4: '1111',
    last4InDetail: '2222',
  };

  it.each([
    [
      { status: 'started', paymentMethod: 'cash_card', category: 'card_load_to', fee: 'free' },
      { status: 'Pending', accountCard: 'Cash Card *2222' },
    ],
    [
      {
        status: 'processing',
        paymentMethod: 'BA',
        customCardName: 'My savings',
        category: 'withdraw_to_bank_account',
        type: 'WithdrawTransaction',
        merchant: 'Nobody',
        fee: 'BSD 0.50',
      },
      { accountCard: 'My savings *1111', fee: 'BSD 0.50' },
    ],
    [
      {
        status: 'failed',
        category: 'bill_pay',
        type: 'BillPayTransaction',
        caseNumber: 'C-7',
        paymentMethod: 'point',
      },
      { status: 'Failed', service: 'Pay Bill', caseNumber: 'C-7' },
    ],
  ])('tells of %j what there is to tell', async (record, told) => {
    await tell({ ...common, ...record });
    await renderScreen('transactionDetails', { id: '7' });
    await screen.findByText('-BSD 5.00');
    expect(fields()).toEqual({ transactionId: 'REF1', ...told });
  });

  it('can be copied for support, and asked for again after a failure', async () => {
    await sandbox.change({ operation: 'getTransactionById2', status: 500 });
    await renderScreen('transactionDetails', { id: '1001000010' });
    fireEvent.press(await screen.findByText('Try Again'));
    fireEvent.press(await screen.findByTestId('transaction_copy'));
    await screen.findByText('Copied');
    expect(copyText).toHaveBeenCalledWith('REF1001000010');
  });
});

it('asks anew for the history that is open when the member comes back to the application', async () => {
  keepMoneyFresh();
  await renderScreen('transactionHistoryScreen', { cardToken: credit });
  await screen.findByText('Donate to project Clean Reefs');
  await sandbox.change({ operation, answer: { result: { content: [row('Ben')] } } });
  for (const appState of ['background', 'active'] as const)
    act(() => void storeNow().dispatch(ApplicationActions.setAppState({ appState })));
  await screen.findByText('Transfer money to Ben');
});
