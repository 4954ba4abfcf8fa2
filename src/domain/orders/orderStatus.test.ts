import { LightTheme } from '@/common-ui';
import { getConfigOrderDetailStatus, getConfigOrderStatus } from './orderStatus';

it.each([
  ['READY', 'Ready', 'Ready for delivery', 'Ready for pickup'],
  ['COMPLETE', 'Completed', 'Order completed', 'Order completed'],
  ['constructor', 'New', 'Order placed', 'Order placed'],
  [undefined, 'New', 'Order placed', 'Order placed'],
])('says what the order status %p means', (status, label, delivery, pickup) => {
  const banner = (isPickup?: boolean) =>
    getConfigOrderDetailStatus(status, LightTheme, '07/04/2026 09:30 AM', isPickup);
  expect(getConfigOrderStatus(status, LightTheme).title).toBe(label);
  expect([banner().title, banner(true).title]).toEqual([delivery, pickup]);
  if (status === 'COMPLETE')
    expect(banner(true).subTitle).toBe('Your order was picked up at 07/04/2026 09:30 AM');
});
