import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Outcome } from '@/api';
import { withPin } from '@/common-ui';
import {
  AppConfigurationActions,
  defaultModuleConfiguration,
  DestinationBackup,
  NavigationService,
  type ParamsOf,
  store,
} from '@/core';
import { pressBack } from '@/platform/back/index.web';
import { endPayment } from '@/domain/paying/endPayment';
import { sampleCards } from '@/domain/samples';
import type { PaymentResult } from '@/domain/paying/result';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

/** What stands on the screen, by the rest of its test id. */
const told = (id: string) => screen.queryByTestId(`payment_${id}`)?.props.children[0];

it.each<[string, PaymentResult, Record<string, string | undefined>]>([
  [
    'a payment',
    {
      amountValue: '12.5',
      feeValue: '0',
      paymentService: 'payToMerchant',
      storeInfo: { name: 'Reef' },
    },
    {
      label_status: 'You paid',
      amount: 'BSD 12.50',
      status_address_store: 'Reef',
      status_service_label: 'Service',
      status_service_value: 'Pay to merchant',
      status_fee_value: undefined,
      status_receiver_phone_number: undefined,
    },
  ],
  [
    'an amount and a fee that are written out already',
    { amountValue: 'BSD 1,234.50', feeValue: 'BSD 0.25', storeInfo: {}, memoValue: ' For lunch ' },
    {
      amount: 'BSD 1,234.50',
      status_fee_value: 'BSD 0.25',
      status_memo_value: 'For lunch',
      status_address_store: undefined,
      status_service_value: undefined,
    },
  ],
  [
    'a failed withdrawal of an unknown amount',
    { isPaymentSuccess: false, amountValue: 0, feeValue: 1.5, statusLabel: 'withdrawSuccess' },
    { label_status: 'You withdraw', amount: '', status_fee_value: 'BSD 1.50' },
  ],
  [
    'a donation',
    {
      amountValue: 5,
      projectName: 'Reefs',
      paymentService: 'quorra',
      statusLabel: 'quorraSuccess',
    },
    { label_status: 'You funded', status_service_label: 'Project', status_service_value: 'Reefs' },
  ],
  [
    'a transfer to an address outside',
    { amountValue: 5, paymentService: 'transfer', externalSDRecipient: 'sd:1' },
    { status_receiver_phone_number: 'sd:1' },
  ],
  [
    'an address outside that was paid as a merchant',
    { amountValue: 5, paymentService: 'payToMerchant', externalSDRecipient: 'sd:1' },
    { status_receiver_phone_number: undefined },
  ],
  [
    'a bill',
    {
      paymentService: 'payBill',
      billPayCourtExtraInfo: {
        caseNumber: { name: 'Case Number', value: 'C-1' },
        orderRemaining: { name: 'Order Remaining', value: 'BSD 2.00' },
      },
    },
    {
      status_billPayCourt_caseNumber_label: 'Case Number',
      status_billPayCourt_orderRemaining_value: 'BSD 2.00',
    },
  ],
])('tells the truth of %s', async (_what, result, expected) => {
  await renderScreen('paymentStatusNewScreen', result);
  await screen.findByTestId('payment_label_status');
  expect(Object.fromEntries(Object.keys(expected).map((id) => [id, told(id)]))).toEqual(expected);
  const title = result.isPaymentSuccess === false ? 'Payment Failed' : 'Successful Payment';
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
});

it.each<[string, ParamsOf<'paymentStatus'>, Record<string, string | undefined>]>([
  [
    'a payment',
    {
      amountValue: 5,
      sourceCard: sampleCards[1],
      referenceId: 'R1',
      transactionId: 'T1',
      feeValue: 0,
    },
    {
      status_title: 'You paid',
      status_transaction_value: 'R1',
      status_service_value: 'Pay at Store',
      status_method_value: 'Credit/Debit Card *4242',
      status_fee_value: undefined,
    },
  ],
  [
    'a load that failed',
    { paymentStatusType: 'loadAtStore', isPaymentSuccess: false, feeValue: 0.5 },
    {
      status_title: 'Load failed',
      status_service_value: 'Load to Cash Card',
      status_method_value: 'Cash at store',
      status_fee_value: 'BSD 0.50',
    },
  ],
  [
    'a transfer to somebody known by name alone',
    { paymentStatusType: 'transfer', receiverInfo: 'Ben' },
    { status_title: 'You transferred', status_receiver_name: undefined },
  ],
])('gives a receipt of %s', async (_what, receipt, expected) => {
  await renderScreen('paymentStatus', receipt);
  await screen.findByTestId('payment_status_title');
  expect(Object.fromEntries(Object.keys(expected).map((id) => [id, told(id)]))).toEqual(expected);
});

it('leads home, and never back into the payment', async () => {
  const configs = defaultModuleConfiguration;
  store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  await renderScreen('securityScreen');
  for (const leave of [
    pressBack,
    () => fireEvent.press(screen.getByTestId('header_home_button')),
  ]) {
    await act(async () => NavigationService.navigate('paymentStatusNewScreen', { amountValue: 5 }));
    await screen.findByTestId('payment_amount');
    await waitFor(async () => {
      await act(async () => void leave());
      expect(openRoute()).toBe('HomeTab');
    });
  }
});

it('stands until it could be read, however impatient the member has become', async () => {
  await renderScreen('securityScreen');
  let answer = (_outcome: Outcome<string>) => undefined as void;
  const payment = new Promise<Outcome<string>>((resolve) => (answer = resolve));
  await act(async () => {
    const done = withPin(() => payment);
    void done.then(() => endPayment('paymentStatusNewScreen', { amountValue: 5 }));
  });
  for (const digit of '1234')
    fireEvent.press(await screen.findByTestId(`pin_drawer_keyboard_numeric_${digit}`));
  await act(async () => pressBack());
  expect(screen.getByText(/still under way/)).toBeOnTheScreen();
  await act(async () => answer({ kind: 'accepted', result: 'receipt' }));
  await screen.findByTestId('payment_amount');
  await act(async () => pressBack());
  expect(openRoute()).toBe('paymentStatusNewScreen');
  await waitFor(() => expect(screen.queryByText(/still under way/)).not.toBeOnTheScreen());
});

it('is shown again after a sign-in only where nobody could read it', async () => {
  await renderScreen('securityScreen');
  const showsAgain = () => DestinationBackup.get().screenName;
  // As a message about a code that a cashier has taken opens it.
  await act(async () => NavigationService.navigate('paymentStatusNewScreen', { amountValue: 5 }));
  expect(showsAgain()).toBe('paymentStatusNewScreen');
  await waitFor(() => expect(showsAgain()).toBeUndefined());
});
