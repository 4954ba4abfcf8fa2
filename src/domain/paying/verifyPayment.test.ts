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
])('lets a %s card that says %s pay %p unless there is "%s"', (accountType, says, amount, way) => {
  const card = { accountType, allowPayment: says, tokenValue: 'card-1' };
  expect(verifyPayment(card, amount)).toBe(!way);
  expect(popups.open?.cancelButton?.text).toBe(way);
});
