import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { contentsOf, pricesIn, type SubPack } from './pack';
import { getLinqoSubZubDetails } from './packCases';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const confirmation = 'order_confirmation_by_linqo_zub';
const pointRow = `${confirmation}_order_summary_point_redemption_select_button`;
const pointInput = 'point_redemption_drawer_point_input';

async function press(id: string) {
  const found = await screen.findByTestId(id);
  await act(async () => void fireEvent.press(found));
}
const inputOf = async (operation: string) =>
  (await sandbox.requests(operation)).map(
    ({ variables }) => (variables as { input: object }).input,
  );

/** Enters points as soon as the member's own are known, which may be long after the drawer has opened. */
async function enterPoints(points: string) {
  await press(pointRow);
  await screen.findByText('1,500 points');
  fireEvent.changeText(screen.getByTestId(pointInput), points);
}

/** Opens the figures of a pack that costs BSD 10.00. */
async function confirm() {
  await sandbox.changeMember({ email: 'ann@example.com', packPrice: { id: 3010, price: 10 } });
  const outcome = await getLinqoSubZubDetails({ id: 3010 });
  if (outcome.kind !== 'accepted') throw new Error('There is no pack');
  await renderScreen('orderConfirmationByLinqoZubScreen', { subZubDetails: outcome.result });
  await waitFor(() => expect(screen.getByText('Pay')).toBeEnabled());
}

const dollars = { currencyCode: 'USD', currencySymbol: '$', fractionalLength: 0 };

it.each([
  ['40.00 in place of 50.00', 40, 50, { price: 'USD 40.00', worth: 'USD 50.00' }],
  ['what it is worth', 50, '50', { price: 'USD 50.00' }],
  ['nothing in place of 50.00', 0, 50, { price: 'Free' }],
  ['50.00, whatever it is worth', 50, null, { price: 'USD 50.00' }],
])('tells of a pack that costs %s', (_, price, worth, told) => {
  expect(pricesIn(dollars, price, worth)).toEqual(told);
});

it('counts what is in a pack, and leaves out what isn’t', () => {
  const holding = (giftPlimNum: number, couponNum: number, ticketNum: number) =>
    contentsOf({ giftPlimNum, couponNum, ticketNum } as SubPack);
  expect([holding(2, 1, 0), holding(0, 0, 0)]).toEqual(['2 gift cards, 1 coupon', '']);
});

it('buys with the card that is marked, and with no more points than the price takes', async () => {
  await confirm();
  fireEvent.press(screen.getByText(/^Sand Dollar/));
  await enterPoints('1001');
  expect(screen.getByText('Use up to 1,000 points for this order.')).toBeVisible();
  fireEvent.changeText(screen.getByTestId(pointInput), '1000');
  await act(async () => void fireEvent.press(screen.getByText('Redeem')));
  await waitFor(() =>
    expect(screen.getByTestId(`${confirmation}_total_value`)).toHaveTextContent('BSD 0.00'),
  );

  await act(async () => void fireEvent.press(screen.getByText('Pay')));
  for (const digit of '1234') await press(`pin_drawer_keyboard_numeric_${digit}`);
  await waitFor(() => expect(openRoute()).toBe('paymentStatusNewScreen'));
  expect(await inputOf('linqoSubZubCheckout')).toEqual([
    {
      linqoSubZubId: 3010,
      pointRedeem: 1000,
      receiverPlimId: '8001',
      sourceAccountToken: 'card-1001-1',
      sourceGroupAccountType: 'SD',
      userId: 1001,
    },
  ]);
});

it.each<[string, () => Promise<unknown>, string]>([
  [
    'have lost their worth',
    () => sandbox.change({ operation: 'getPointExchangeRate', answer: { result: 400 }, times: 2 }),
    'BSD 10.00',
  ],
  [
    'were spent on another phone',
    () => sandbox.changeMember({ email: 'ann@example.com', points: 200 }),
    'BSD 8.00',
  ],
])('takes no points that %s since they were chosen', async (_, change, newTotal) => {
  await confirm();
  await enterPoints('500');
  await act(async () => void fireEvent.press(screen.getByText('Redeem')));
  const total = () => screen.getByTestId(`${confirmation}_total_value`);
  await waitFor(() => expect(total()).toHaveTextContent('BSD 5.00'));

  await change();
  await act(async () => void fireEvent.press(screen.getByText('Pay')));
  for (const digit of '1234') await press(`pin_drawer_keyboard_numeric_${digit}`);
  await screen.findByText('The price has changed. Please check it again.');
  await waitFor(() => expect(total()).toHaveTextContent(newTotal));
  expect(await sandbox.requests('linqoSubZubCheckout')).toEqual([]);
});

it.each([0, 300])('takes no points while a unit of money is %s of them', async (result) => {
  const rate = await sandbox.hold({ operation: 'getPointExchangeRate', answer: { result } });
  await confirm();
  await rate.comes();
  expect(screen.queryByTestId(pointRow)).toBeNull();
});

it('takes no money for a free pack that has got a price while its order was under way', async () => {
  const result = { name: 'A Day', totalPrice: 0 };
  const operation = 'getLinqoSubZubMobileDetails';
  await sandbox.change({ operation, answer: { result }, times: 2 });
  await renderScreen('linqoZubDetailScreen', { linqoSubZubId: 3010 });
  await screen.findByText('Get for Free');
  await press('linqo_zub_detail_get_button');
  await screen.findByText('This has a price. Please buy it with your PIN.');
  await screen.findByText('Buy Now');
  expect(await sandbox.requests('linqoSubZubCheckout')).toHaveLength(1);
  expect(await sandbox.ledger()).toEqual([]);
});

it('sells nothing whose price isn’t known', async () => {
  const [operation, result] = ['getLinqoSubZubMobileDetails', { name: 'A Day', totalPrice: null }];
  await sandbox.change({ operation, answer: { result } });
  await renderScreen('linqoZubDetailScreen', { linqoSubZubId: 3010 });
  await screen.findByText('A Day');
  await press('linqo_zub_detail_get_button');
  expect(openRoute()).toBe('linqoZubDetailScreen');
  expect(screen.queryByText('Free')).toBeNull();
});

it('asks for nothing when an address names no pack', async () => {
  await renderScreen('linqoSubZubListScreen', {});
  expect(await sandbox.requests('getLinqoSubZubListUserView')).toEqual([]);
});
