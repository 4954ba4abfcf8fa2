import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { paymentForDonateByQuorra } from './givingCases';
import { fundingOf, type ProjectDetail, shareOf, writtenFundingOf } from './project';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

it.each([
  [1, 1_000, 0.1],
  [2, 100, 2],
  [150, 100, 100],
  [5, 0, 100],
  [0, 0, 0],
  [null, 'soon', 0],
])('%s of %s are %s percent', (currentFundingAmount, fundingGoal, share) => {
  expect(shareOf({ currentFundingAmount, fundingGoal })).toBe(share);
});

it('writes what a project has and wants, also where the server leaves some of it out', () => {
  const project = { currency: 'BSD', currentFundingAmount: 1250.5, fundingGoal: 10_000 };
  expect(fundingOf(project)).toBe('BSD 1,250.5/10,000');
  expect(fundingOf({ ...project, fundingGoal: null })).toBe('BSD 1,250.5/–');
  expect(fundingOf({ ...project, currentFundingAmount: null, fundingGoal: 'soon' })).toBe('');
  expect(
    writtenFundingOf({
      ...project,
      currentFundingAmountFormatted: 'BSD 1,250.50',
      fundingGoalFormatted: 'BSD 10,000.00',
    } as ProjectDetail),
  ).toBe('BSD 1,250.50/10,000.00');
});

it.each([
  ['nobody', { id: 'project-1', name: 'Clean Reefs', ownerUserId: null }],
  ['another project', { id: 'project-2', name: 'Other', ownerUserId: 3002 }],
])('pays nothing when the check names %s', async (_, result) => {
  await sandbox.change({ operation: 'verificationProjectForDonate', answer: { result } });
  const outcome = await paymentForDonateByQuorra({
    project: { id: 'project-1' },
    amount: 12.5,
    card: { tokenValue: 'card-1001-0' },
    pin: '1234',
  });
  expect(outcome.kind).toBe('refused');
  expect(await sandbox.ledger()).toEqual([]);
});
