import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { isHandedOverByCode } from './OrderSections';

it.each([
  ['PICKUP', 'READY', undefined, true],
  ['PICKUP', 'SHIPPING', 'SCAN_QR_CODE', false],
  ['DELIVERY', 'READY', 'SCAN_QR_CODE', false],
  ['DELIVERY', 'SHIPPING', 'SCAN_QR_CODE', true],
  ['DELIVERY', 'SHIPPING', 'LEAVE_AT_DOOR', false],
])('%s, %s, %s: a code is shown: %s', (deliverOption, orderStatus, receiveMethod, isShown) => {
  const deliveryInfo = { receiveMethod } as Parameters<
    typeof isHandedOverByCode
  >[0]['deliveryInfo'];
  expect(isHandedOverByCode({ deliverOption, orderStatus, deliveryInfo })).toBe(isShown);
});

describe('An order', () => {
  runSandbox();

  it('adds up: what was taken off stands between its lines and its total', async () => {
    setUpStore();
    await sandbox.signIn();
    const order = { toltal: 100, tax: '7.5', consumerFee: 3.3, grandTotal: 92.8, pointUsed: 1250 };
    const takenOff = { amountCouponUsed: 5, amountGiftCardUsed: 0, pointRedemption: 13 };
    await sandbox.change({
      operation: 'getOrderDetail',
      answer: { result: { ...order, ...takenOff } },
    });
    await renderScreen('ordersDetailScreen', { orderNumber: '7' });
    await screen.findByText('Used 1,250 points');
    const summary = screen.getByTestId('orders-detail-screen_order_summary');
    expect(summary).toHaveTextContent(
      /BSD 100.00TaxBSD 7.50FeeBSD 3.30Coupon- BSD 5.00Point Redemption- BSD 13.00Used 1,250 pointsOrder TotalBSD 92.80/,
    );
  });
});
