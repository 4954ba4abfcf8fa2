import { popups, setUpStore } from '../../../tests/store';
import { verifyPayment } from './verifyPayment';

beforeEach(setUpStore);

it.each([
  ['VP', 'REJECT', 10, undefined],
  ['CC', undefined, 10, undefined],
  ['CC', 'ALLOW', 10, undefined],
  ['CC', 'REJECT', 10, 'Cancel'],
  ['CC', 'ONE_TIME', 149.99, 'Skip for Now'],
  ['CC', 'ONE_TIME', 150, 'Cancel'],
])('lets a %s card that says %s pay %p, or asks with "%s"', async (type, says, amount, way) => {
  const card = { accountType: type, allowPayment: says, tokenValue: 'card-1' };
  const mayPay = verifyPayment(card, amount);
  expect(popups.open?.cancelButton?.text).toBe(way);
  // Only a verification that can wait is skipped.
  if (way) popups.press(way);
  expect(await mayPay).toBe(way !== 'Cancel');
});
