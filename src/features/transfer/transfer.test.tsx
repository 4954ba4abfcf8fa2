import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService, type ParamsOf } from '@/core';
import { getDefaultVelmoCard, refreshCardList } from '@/domain/cards/cardCases';
import { searchFriends } from '@/domain/recipients/recipientCases';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore, storeNow } from '../../../tests/store';
import { expectTrueResult } from '../../../tests/trueResult';
import { readAddress } from './transfer';
import { getFriendList, verifyPaymentLimit } from './transferCases';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const cashCard = { tokenValue: 'card-1001-0', accountType: 'VP' };
const sandDollars = { tokenValue: 'card-1001-1', accountType: 'SD' };
const hector = { fkUser: 1002, plimName: 'Hector Ferguson' };

const at = (id: string) => screen.getByTestId(id);
const typeAmount = (amount: string) =>
  fireEvent.changeText(at('enter_amount_transfer_money_input_text_input_amount'), amount);
const next = () => act(async () => fireEvent.press(at('enter_amount_transfer_next_button')));

const open = (params: ParamsOf<'transferFormScreen'>) =>
  renderScreen('transferFormScreen', params).then(() =>
    screen.findByTestId('enter_amount_transfer_next_button'),
  );

async function send(pin = '1234') {
  await screen.findByTestId('transfer_confirmation_total');
  fireEvent.press(at('transfer_confirmation_button_payment_confirm_button'));
  await screen.findByTestId('pin_drawer');
  await enterPin(pin);
}
async function enterPin(pin: string) {
  for (const digit of pin)
    await act(async () => fireEvent.press(at(`pin_drawer_keyboard_numeric_${digit}`)));
}

const till = {
  qrCode: 'SHOP+INV?amount=12.50',
  interactionType: 'scanTerminalSDQRCodeBySDCard',
} as const;
const somebody = {
  qrCode: 'zudo:qr/ISLANDTAXI01?amount=25',
  interactionType: 'scanQrBySDCard',
} as const;

it.each([
  ['a member', { friend: hector, sourceCard: cashCard }, '40', 'card-1002-0', 4_050],
  [
    'a member in Sand Dollars',
    { friend: hector, sourceCard: sandDollars },
    '40',
    'card-1002-0',
    4_025,
  ],
  ['an address', { ...somebody, sourceCard: sandDollars }, '', 'ISLANDTAXI01', 2_525],
  ['an invoice', { ...till, sourceCard: sandDollars }, '', 'Harbour Coffee', 1_250],
] as const)('sends money to %s', async (_, params, amount, to, left) => {
  await open(params);
  if (amount) typeAmount(amount);
  await next();
  await send();
  expect(await expectTrueResult()).toMatchObject({ from: params.sourceCard.tokenValue, to, left });
});

it('opens one confirmation, however often it is asked for', async () => {
  await open({ friend: hector, sourceCard: cashCard });
  typeAmount('40');
  const button = at('enter_amount_transfer_next_button');
  await act(async () => fireEvent.press(button));
  await act(async () => fireEvent.press(button));
  await screen.findByTestId('transfer_confirmation_total');
  await act(async () => NavigationService.goBack());
  expect(openRoute()).toBe('transferFormScreen');
});

it('shows a wrong PIN in the drawer, and sends with the next one', async () => {
  await open({ friend: hector, sourceCard: cashCard });
  typeAmount('40');
  await next();
  await send('0000');
  await screen.findByText('PIN is invalid.');
  await enterPin('1234');
  await expectTrueResult();
  expect(await sandbox.requests('generateTransactionRequestToken')).toHaveLength(2);
});

it('takes no PIN over a screen that came up just as it was asked for', async () => {
  await open({ friend: hector, sourceCard: cashCard });
  typeAmount('40');
  await next();
  await waitFor(() => expect(at('transfer_confirmation_total')).toHaveTextContent('BSD 40.50'));
  await act(async () => {
    fireEvent.press(at('transfer_confirmation_button_payment_confirm_button'));
    NavigationService.navigate('loadWithPointsScreen', { targetCard: cashCard });
  });
  await waitFor(() => expect(screen.queryByTestId('pin_drawer')).not.toBeOnTheScreen());
});

it('takes the open search for a recipient along when a message or a link opens another screen', async () => {
  await open({ sourceCard: cashCard });
  fireEvent.press(screen.getByText('Select recipient'));
  const search = () => screen.queryByTestId('searchBar/input', { includeHiddenElements: true });
  expect(search()).toBeOnTheScreen();
  await act(async () => NavigationService.navigate('shoppingCartScreen'));
  await waitFor(() => expect(search()).not.toBeOnTheScreen());
});

it('names nobody by characters that turn the letters round', async () => {
  const turned = '\u202enosugreF rotceH\u202c';
  await open({ sourceCard: cashCard, friend: { fkUser: 1003, plimName: turned } });
  expect(screen.getByText('nosugreF rotceH')).toBeOnTheScreen();
  await sandbox.change({
    operation: 'getSearchPeopleAndbusinessPlimLinqoByName',
    answer: { result: [{ fkUser: 1003, name: `${turned} II` }] },
  });
  fireEvent.press(at('transfer_recipient_button'));
  fireEvent.changeText(at('searchBar/input'), 'nos');
  fireEvent(at('searchBar/input'), 'submitEditing', { nativeEvent: { text: 'nos' } });
  expect(await screen.findByText('nosugreF rotceH II')).toBeOnTheScreen();
});

it.each([
  ['none', {}],
  ['one without an id', { friend: { fkUser: null, plimName: 'Nobody' } }],
])('asks for an amount and a recipient where there is %s', async (_, params) => {
  await open(params);
  await next();
  expect(screen.getByText('Amount must be greater than 0.')).toBeOnTheScreen();
  expect(screen.getByText('Please select Recipient.')).toBeOnTheScreen();
  typeAmount('1000000.01');
  expect(screen.getByText('Please enter no more than BSD 1,000,000.00.')).toBeOnTheScreen();
  expect(openRoute()).toBe('transferFormScreen');
});

it('tells of a merchant who could not take the money', async () => {
  const statusCode = 'merchant_not_received_amount_payment';
  await sandbox.change({ operation: 'ravloSanddollar', answer: { statusCode } });
  await open({ ...till, sourceCard: sandDollars });
  await next();
  await send();
  expect(await screen.findByText('Payment Failed')).toBeOnTheScreen();
  expect(screen.queryByText('OK')).toBeNull();
});

it('pays from the cash card unless another was chosen, wherever it stands', async () => {
  await getDefaultVelmoCard();
  const accounts = [sandDollars, cashCard].map((card) => ({ tokens: { ...card, balance: 120 } }));
  await sandbox.change({ operation: 'getWalletCards', answer: { accounts }, times: 'every' });
  await open({ friend: hector });
  typeAmount('40');
  await next();
  await send();
  expect(await expectTrueResult()).toMatchObject({ from: cashCard.tokenValue });
});

it('pays with a card that is offered, though another one was before', async () => {
  await refreshCardList({});
  const accounts = [{ tokens: { ...sandDollars, balance: 120 } }];
  const cards = await sandbox.hold({ operation: 'getWalletCards', answer: { accounts } });
  await open({ friend: hector });
  typeAmount('40');
  await next();
  const total = () => screen.findByTestId('transfer_confirmation_total');
  expect(await total()).toHaveTextContent('BSD 40.50');
  await cards.comes();
  await waitFor(async () => expect(await total()).toHaveTextContent('BSD 40.25'));
  await send();
  expect(await expectTrueResult()).toMatchObject({ from: sandDollars.tokenValue });
});

it('sends nothing while its fee isn’t the one that was shown', async () => {
  const answer = { result: { totalFee: 0 } };
  await sandbox.change({ operation: 'getBillPayLegacyFee', answer });
  await open({ friend: hector, sourceCard: cashCard });
  typeAmount('40');
  await next();
  await send();
  await screen.findByText('The price has changed. Please check it again.');
  expect(await sandbox.ledger()).toEqual([]);
  await waitFor(() =>
    expect(at('transfer_confirmation_total_value')).toHaveTextContent('BSD 40.50'),
  );
});

it('takes no fee where the server tells none', async () => {
  const answer = { result: { totalFee: null } };
  await sandbox.change({ operation: 'getBillPayLegacyFee', answer, times: 'every' });
  await open({ friend: hector, sourceCard: cashCard });
  typeAmount('40');
  await next();
  await waitFor(() => expect(at('transfer_confirmation_total')).toHaveTextContent('BSD 40.00'));
  fireEvent.press(at('transfer_confirmation_button_payment_confirm_button'));
  expect(await screen.findByTestId('pin_drawer')).toBeOnTheScreen();
});

it.each([
  ['was refused', { statusCode: 'closed' }],
  ['can’t be read', { result: { totalFee: 'soon' } }],
])('has no total where the fee %s, and no PIN is asked for', async (_, answer) => {
  await sandbox.change({ operation: 'getBillPayLegacyFee', answer });
  await open({ friend: hector, sourceCard: cashCard });
  typeAmount('40');
  await next();
  fireEvent.press(await screen.findByText('OK'));
  const total = () => at('transfer_confirmation_total_value');
  await waitFor(() => expect(total()).toHaveTextContent('–'));
  // Until then, the server isn't asked the same again.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6_000);
  fireEvent.press(at('transfer_confirmation_button_payment_confirm_button'));
  await waitFor(() => expect(total()).toHaveTextContent('BSD 40.50'));
  expect(screen.queryByTestId('pin_drawer')).toBeNull();
  jest.restoreAllMocks();
});

it.each([
  ['amount=12.5', 12.5],
  ['amount=12.5&invoice=98765', 12.5],
  ['amount=Infinity', undefined],
  ['amount=-5', undefined],
  ['amount=', undefined],
  ['', undefined],
])('takes "%s" in a code for the amount %s', (said, amount) => {
  expect(readAddress({ qrCode: `SHOP+INV?${said}` })).toMatchObject({
    address: 'SHOP+INV',
    amount,
  });
});

it('knows friends with cards, who may be given a gift card, and whether a limit leaves room', async () => {
  const page = { pageIndex: 1, pageSize: 20 };
  await sandbox.changeMember({ email: 'ann@example.com', groups: { Friends: [8003] } });
  const friends = await getFriendList({ ...page, fkUser: 1001, fkPlimActive: 8001 });
  expect(friends).toMatchObject({ kind: 'accepted', result: [{ plimName: 'Ben Knowles' }] });
  const [ben] = friends.kind === 'accepted' ? friends.result : [];
  const answer = { result: [{ ...ben, timeServer: 9 }, { plimName: 'Eve Moss' }] };
  await sandbox.change({ operation: 'getFriendWithCard', answer });
  await getFriendList({ ...page, pageIndex: 2, fkUser: 1001, fkPlimActive: 8001 });
  const { friendList } = storeNow().getState().transferMoney;
  expect(friendList.map(({ plimName }) => plimName)).toEqual(['Ben Knowles', 'Eve Moss']);
  expect(await searchFriends({ ...page, plimName: 'hector' })).toMatchObject({
    result: [{ name: 'Hector Ferguson' }],
  });

  const check = (amount: number) =>
    verifyPaymentLimit({
      accountType: 'VP',
      amount,
      recipient: '1002',
      sourceCardToken: 'card-1001-0',
    });
  expect(await check(10)).toMatchObject({ kind: 'accepted' });
  expect(await check(1_000_000)).toMatchObject({ kind: 'refused' });
});
