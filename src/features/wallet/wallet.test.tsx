import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { answers } from '@/api';
import {
  AppConfigurationActions,
  defaultModuleConfiguration,
  navigationRootRef,
  NavigationService,
  store,
  useHandedOver,
} from '@/core';
import { getCardList } from '@/domain/cards/cardCases';
import { getCardListState, getIssueCardCheckListState } from '@/domain/cards/paymentSlice';
import { cardScanner } from '@/platform/card-scanner';
import { simulate } from '@/platform/simulation';
import { openRoute, renderFrame, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import { PaymentShortcuts } from './card-detail/PaymentShortcuts';
import { shortcuts, shortcutsOf } from './card-detail/shortcuts';
import { readCard } from './readCard';

runSandbox();
beforeEach(() => void setUpStore());

async function open(page: { screen?: 'tickets' } = {}) {
  const configs = defaultModuleConfiguration;
  store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  renderFrame();
  await waitFor(() => expect(openRoute()).toBe('HomeTab'));
  await act(async () => NavigationService.navigate('WalletTab', page));
}
const press = (text: string) => fireEvent.press(screen.getByText(text));
const refusal = { status: 500, statusCode: 'broken' };

describe('the cards', () => {
  it('known from before stand at once, and stay when the server fails, which says so', async () => {
    await sandbox.signIn();
    await getCardList();
    answers.outdate();
    await sandbox.change({ operation: 'getWalletCards', answer: refusal });
    await open();
    screen.getByText('BSD 2,450.75');
    await screen.findByText('OK');
    press('OK');
    screen.getByText('BSD 2,450.75');
  });

  it('are never said to be none before the server says so', async () => {
    await sandbox.signIn();
    await sandbox.change({ operation: 'getWalletCards', answer: refusal });
    await open();
    await screen.findByText('Try Again');
    expect(screen.queryByText('No card found')).toBeNull();
    await sandbox.change({ operation: 'getWalletCards', answer: { accounts: [] } });
    press('Try Again');
    await screen.findByText('No card found');
  });
});

it('opens on the page that is led to, and goes there when it is open already', async () => {
  await sandbox.signIn();
  await open();
  const shows = (name: string) => screen.getByRole('tab', { name, selected: true });
  const lead = (page: 'giftCards' | 'tickets') =>
    act(async () => NavigationService.navigate('WalletTab', { screen: page }));
  screen.getByTestId('wallet_add_cards');
  await lead('giftCards');
  shows('Gift Cards');
  expect(screen.queryByTestId('wallet_add_cards')).toBeNull();
  await act(async () => NavigationService.navigate('HomeTab'));
  await lead('tickets');
  shows('Tickets');
});

it('opens for the first time on the page that is led to', async () => {
  await sandbox.signIn();
  await open({ screen: 'tickets' });
  screen.getByRole('tab', { name: 'Tickets', selected: true });
  expect(screen.queryByTestId('wallet_add_cards')).toBeNull();
});

describe('another credit card', () => {
  const configure = (configuration: object) =>
    sandbox.change({
      operation: 'getCreditCardConfiguration',
      answer: { result: { isCreditCardSupported: true, limitCreditCard: 2, ...configuration } },
    });
  async function choose(way = 'Credit/Debit Card', email?: string) {
    await sandbox.signIn(email);
    await open();
    await screen.findByText('BSD 120.00');
    fireEvent.press(screen.getByTestId('wallet_add_cards'));
    press(way);
  }

  it.each([
    ['the service rests', { isCreditCardSupported: false }, /under maintenance/],
    ['there are enough', { limitCreditCard: 1 }, /maximum of 1 can be added/],
    ['there may be none', { limitCreditCard: 0 }, /maximum of 0 can be added/],
    ['the member isn’t verified', { kycLevelRequired: 'LEVEL2' }, /need to get KYC verified/],
  ])('isn’t added while %s', async (_reason, configuration, said) => {
    await configure(configuration);
    await choose(undefined, 'ben@example.com');
    await screen.findByText(said);
  });

  it('is typed where nothing can read it', async () => {
    await configure({ creditCardVerificationMethod: 'OCR' });
    await choose();
    await waitFor(() => expect(openRoute()).toBe('creditCardInformationScreen'));
  });

  it('comes to the form as a scanner has read it, where there is one', async () => {
    jest.spyOn(cardScanner, 'isAvailable').mockReturnValueOnce(true).mockReturnValueOnce(true);
    const passes = {
      frontScreen: true,
      frontPhotocopy: true,
      backScreen: true,
      backPhotocopy: false,
    };
    const card = { number: '4242424242424242', expiry: { month: 3, year: 2027 }, passes };
    jest.spyOn(cardScanner, 'scan').mockResolvedValueOnce({ ...card, frontImage: 'AAAA' });
    expect(await readCard({})).toBe(true);
    const { result } = renderHook(() => useHandedOver('creditCardInformationScreen'));
    expect(result.current).toMatchObject({
      initCardInformation: {
        cardNum: card.number,
        cardExpiry: '03/2027',
        ocrFrontScreenCheck: 'PASS',
        ocrBackPhotocopyCheck: 'FAIL',
      },
      frontSide: { base64: 'AAAA', fileName: 'firstSideFullDocumentImage.jpg' },
      backSide: undefined,
    });

    jest.spyOn(cardScanner, 'scan').mockRejectedValueOnce(new Error('No light'));
    expect(await readCard({})).toBe(false);
  });

  it('leaves a member alone who has gone on meanwhile', async () => {
    const answer = await sandbox.hold({
      operation: 'getCreditCardConfiguration',
      answer: refusal,
    });
    await choose();
    await act(async () => NavigationService.navigate('aboutScreen'));
    await answer.comes();
    expect(screen.queryByTestId('popup_options_message')).toBeNull();
  });
});

it('a saving card is issued and stands among the others', async () => {
  await sandbox.signIn();
  await open();
  await screen.findByText('BSD 120.00');
  await waitFor(() => expect(getIssueCardCheckListState(store.getState())).toHaveLength(1));
  fireEvent.press(screen.getByTestId('wallet_add_cards'));
  press('USD Saving Card');
  await waitFor(() => expect(getCardListState(store.getState())).toHaveLength(4));
});

describe('a card’s page', () => {
  async function openCard(index: number) {
    await renderScreen('cashCardDetailScreen', {
      card: getCardListState(store.getState())[index]!,
    });
  }
  beforeEach(async () => {
    await sandbox.signIn();
    await getCardList();
  });

  it('shows the last balance at once, then that of this moment, in the wallet too', async () => {
    await sandbox.changeMember({ email: 'ann@example.com', balance: 2_500 });
    await openCard(0);
    screen.getByText('BSD 2,450.75');
    await screen.findByText('BSD 25.00');
    expect(getCardListState(store.getState())[0]!.balance).toBe(25);
  });

  it('is there without a connection, and asks for the rest once it is back', async () => {
    connect(false);
    await openCard(0);
    await screen.findByText('Try Again');
    expect(popups.open).toBeUndefined();
    screen.getByText('BSD 2,450.75');
    await sandbox.changeMember({ email: 'ann@example.com', balance: 2_500 });
    await act(async () => connect(true));
    await screen.findByText('BSD 25.00');
    expect((await screen.findAllByTestId('transaction_item')).length).toBeGreaterThan(0);
  });

  it('hands the PIN to the payment code, and to nobody’s parameters', async () => {
    await openCard(0);
    fireEvent.press(screen.getByTestId('shortcut-qrCode_button'));
    for (const digit of '1234') fireEvent.press(await screen.findByText(digit));
    await waitFor(() => expect(openRoute()).toBe('paymentQRCode'));
    const { params } = navigationRootRef.current!.getCurrentRoute()!;
    expect(JSON.stringify(params)).not.toMatch(/\b1234\b/);
  });

  it.each([[{}], [{ drop: 'after' }]] as const)(
    'closes once its card is removed: %j',
    async (end) => {
      await sandbox.change({ operation: 'deleteCard23', ...end });
      await openCard(2);
      press('Remove Card');
      fireEvent.press(await screen.findByText('Remove'));
      await waitFor(() => expect(openRoute()).not.toBe('cashCardDetailScreen'));
      expect(getCardListState(store.getState())).toHaveLength(2);
      expect(screen.queryByText('OK')).toBeNull();
    },
  );
});

it.each([
  ['VP', 7],
  [undefined, 7],
  ['SD', 9],
  ['CC', 3],
  ['BA', 3],
])('a card of the kind %s offers %p things', (accountType, count) => {
  expect(shortcutsOf({ accountType })).toHaveLength(count);
});

it('shows nothing of NFC on a phone without it, and pays with it only while it is on', async () => {
  const key = 'shortcut-payWithNFC';
  const offered = [{ key, ...shortcuts[key] } as const];
  await renderScreen(() => <PaymentShortcuts cardInfo={{}} offered={offered} />);
  expect(screen.queryByText('Pay With NFC')).toBeNull();
  await act(async () => simulate({ nfc: 'off' }));
  expect(screen.getByTestId(`${key}_button`)).toBeDisabled();
  await act(async () => simulate({ nfc: 'on' }));
  expect(screen.getByTestId(`${key}_button`)).toBeEnabled();
});
