import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answers } from '@/api';
import { NavigationService, type ParamsOf } from '@/core';
import { getCardList, getDefaultVelmoCard } from '@/domain/cards/cardCases';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, setUpStore } from '../../../tests/store';
import { PaymentDetail } from './confirm/PaymentDetail';
import { readCode } from './scan/readCode';

runSandbox();

const email = 'ann@example.com';
const storeInfo = { fkUser: 2001, plimName: 'Harbour Coffee' };
const marked = () => screen.findByRole('radio', { checked: true });

/** Several at once, as a busy phone hands them over: before anything is drawn. */
async function pressOn(...finding: ReturnType<typeof screen.findByText>[]) {
  const found = await Promise.all(finding);
  await waitFor(() => found.forEach((one) => expect(one).toBeEnabled()));
  await act(async () => found.forEach((one) => fireEvent.press(one)));
}
const press = (...texts: string[]) => pressOn(...texts.map((text) => screen.findByText(text)));
const touch = (id: string | RegExp) => pressOn(screen.findByTestId(id));

/** This phone knows the member's cards; what another phone changes, it hasn't heard of. */
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
  await Promise.all([getCardList(), getDefaultVelmoCard()]);
});

async function scan() {
  const reading = await readCode('HARBOURCOFFEE0001', {});
  if (reading.kind !== 'leads') throw new Error('The code leads nowhere');
  await renderScreen('scanQRAmountInput', reading.to.params as ParamsOf<'scanQRAmountInput'>);
}

async function enterAmount(amount = '40') {
  fireEvent.changeText(await screen.findByTestId('enter_amount_screen_text_input_amount'), amount);
  await press('Next');
}

async function givePin() {
  await press('Pay');
  for (const digit of '1234') await touch(`pin_drawer_keyboard_numeric_${digit}`);
}

async function pay() {
  await givePin();
  await waitFor(() => expect(openRoute()).toBe('paymentStatusNewScreen'));
  const [movement] = await sandbox.ledger();
  return movement?.from;
}

it('pays in a store with the credit card that another phone has added', async () => {
  await sandbox.changeMember({ email, newCreditCard: true });
  await renderScreen('paymentAtStoreEnterAmountScreen', { storeInfo });
  await press('Credit/Debit Card *5637');
  await enterAmount();
  expect(await pay()).toBe('card-1001-3');
});

it('pays in a store with the cash card that another phone has made the default', async () => {
  await sandbox.changeMember({ email, newCashCard: 9_000 });
  await renderScreen('paymentAtStoreEnterAmountScreen', { storeInfo });
  await waitFor(async () => expect(await marked()).toHaveTextContent(/\*5637/));
  await enterAmount();
  expect(await pay()).toBe('card-1001-3');
});

it('pays a scanned code with a new default that the cards known here lack', async () => {
  await sandbox.changeMember({ email, newCashCard: 9_000 });
  answers.outdate();
  await getDefaultVelmoCard();
  const cards = await sandbox.hold({ operation: 'getWalletCards' });
  await scan();
  await enterAmount();
  expect(await marked()).toHaveTextContent(/\*5637/);
  await cards.comes();
  expect(await marked()).toHaveTextContent(/\*5637/);
  expect(await pay()).toBe('card-1001-3');
});

it('pays in a store with the card that is pressed together with Next', async () => {
  await renderScreen('paymentAtStoreEnterAmountScreen', { storeInfo });
  fireEvent.changeText(await screen.findByTestId('enter_amount_screen_text_input_amount'), '40');
  await press('Credit/Debit Card *5600', 'Next');
  expect(await pay()).toBe('card-1001-2');
});

it.each([
  ['pays with it', 'VERIFIED', undefined, 'card-1001-2'],
  ['asks first', 'PENDING', 'Cancel', 'card-1001-0'],
])(
  'asks for no PIN for the old card where another is pressed together with Pay, and %s',
  async (_, creditCardStatus, answer, payer) => {
    await sandbox.changeMember({ email, creditCardStatus });
    answers.outdate();
    await getCardList();
    await scan();
    await enterAmount();
    await press('Credit/Debit Card *5600', 'Pay');
    expect(screen.queryByTestId('pin_drawer')).toBeNull();
    if (answer) await press(answer);
    expect(await pay()).toBe(payer);
  },
);

it('leads back to the amount, and says why, where the chosen card was removed meanwhile', async () => {
  await renderScreen('paymentAtStoreEnterAmountScreen', { storeInfo });
  await press('Credit/Debit Card *5600');
  await enterAmount();
  await waitFor(() => expect(openRoute()).toBe('paymentAtStoreConfirmScreen'));

  await sandbox.changeMember({ email, removedCard: '5600' });
  answers.outdate();
  await act(async () => NavigationService.navigate('storeDetailScreen', { fkUser: 2001 }));
  await act(async () => NavigationService.goBack());

  await waitFor(() => expect(openRoute()).toBe('paymentAtStoreEnterAmountScreen'));
  await screen.findByText(/can no longer pay/);
  await waitFor(async () => expect(await marked()).toHaveTextContent(/Cash Card/));
});

const openGiftCards = () => touch(/^payment_confirm(_summary)?_gift_card_select_button$/);
const total = () => screen.getByTestId('payment_confirm_you_will_pay_total_value');

it('pays with the gift cards that are left, where they come to the same without the one that is spent', async () => {
  await renderScreen('paymentAtStoreEnterAmountScreen', { storeInfo });
  await enterAmount('28');
  await openGiftCards();
  for (const id of ['gift_card_item_0', 'gift_card_item_1', 'gift_card_confirm_button'])
    await touch(id);

  await sandbox.changeMember({ email, redeemAtTill: { code: 'GC-100100-4711', amount: 25 } });
  await pay();
  const paid = (await sandbox.ledger()).filter(({ what }) => what === 'payment');
  expect(paid.map(({ left }) => left)).toEqual([0, 2_800]);
});

it('shows what is left on a gift card after a payment that nobody could confirm', async () => {
  await renderScreen('paymentAtStoreEnterAmountScreen', { storeInfo });
  await enterAmount('15');
  await openGiftCards();
  for (const id of ['gift_card_item_0', 'gift_card_confirm_button']) await touch(id);
  await sandbox.change({ operation: 'paymentRavloLegacy', drop: 'after' });
  await givePin();
  await press('Close');
  await waitFor(() => expect(total()).toHaveTextContent('BSD 5.00'));
  await openGiftCards();
  expect(await screen.findByTestId('gift_card_item_0_caption')).toHaveTextContent(/10\.00/);
});

it.each([
  ['asks for the figures', 'Pay', 'BSD 40.00'],
  ['chooses another card', 'Credit/Debit Card *5600', 'BSD 41.32'],
])(
  'goes on without a gift card that was used up, though the connection went with the answer, where the member %s',
  async (_, next, left) => {
    await scan();
    await enterAmount();
    await openGiftCards();
    for (const id of ['gift_card_item_0', 'gift_card_confirm_button']) await touch(id);
    const paid = await sandbox.hold({ operation: 'conductRavloPayment', drop: 'after' });
    await givePin();
    await paid.asked();
    act(() => connect(false));
    await paid.comes();
    await press('Close');
    act(() => connect(true));
    await press(next);
    await waitFor(() => expect(total()).toHaveTextContent(left));
    await pay();
  },
);

it('offers a coupon and gift cards that take nothing off like those that aren’t chosen', async () => {
  const choices = { amount: 40, coupon: { idCoupon: 1 }, giftCards: { 2: { id: 2 } } };
  await renderScreen(() => (
    <PaymentDetail
      choices={choices}
      isAsking={false}
      points={{ isAccepted: false, isDisabled: false }}
      onChoose={jest.fn()}
      testID="detail"
    />
  ));
  expect(screen.getAllByText('Select')).toHaveLength(2);
});

it('pays at the till that was scanned, though its code is good for one look-up', async () => {
  const reading = await readCode('HC001', {});
  if (reading.kind !== 'leads') throw new Error('The code leads nowhere');
  await sandbox.change({
    operation: 'getTerminalByQrCode',
    answer: { statusCode: 'qr_code_invalid', result: null },
    times: 'every',
  });
  answers.outdate();
  const merchant = await sandbox.hold({ operation: 'getInfoMerchant' });
  await renderScreen('scanQRAmountInput', reading.to.params as ParamsOf<'scanQRAmountInput'>);
  await merchant.comes();
  await enterAmount();
  await press('Credit/Debit Card *5600');
  expect(await pay()).toBe('card-1001-2');
});
