import { amountProblem, holdsEnough } from './amountProblem';

const none = '';
const zero = 'Amount must be greater than 0.';
const tooMuch = 'Please enter no more than BSD 1,000,000.00.';
const short = 'Insufficient fund to proceed.';

it.each([
  ['VP', '', 50, none],
  ['VP', null, 50, none],
  ['VP', '0.00', 50, zero],
  ['VP', '-5.00', 50, zero],
  ['VP', '50.00', 50, none],
  ['VP', '50.01', 50, short],
  ['VP', '60.00', null, none],
  ['VP', '1000000.00', 2_000_000, none],
  ['VP', '1000000.01', 2_000_000, tooMuch],
  ['SD', '60.00', 50, short],
  ['GC', '60.00', 50, short],
  // What these hold is known to their banks alone.
  ['CC', '0.00', 0, none],
  ['CC', '1000000.01', 0, none],
  ['MASTER_VP', '60.00', 50, none],
])('says of a %s card and %s with %s on it: "%s"', (accountType, amount, balance, problem) => {
  expect(amountProblem(amount, { accountType, balance })).toBe(problem);
});

it('compares nothing with a balance in another currency', () => {
  const card = { balance: 2_450.75, accountType: 'VP' };
  expect(
    ['BSD', 'GYD', null].map((currency) => holdsEnough({ ...card, currency }, 4_284.5)),
  ).toEqual([false, true, false]);
});
