import { answers } from '@/api';
import { store } from '@/core';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { getDefaultVelmoCard, getIssueCardCheck, refreshCardList } from './cardCases';
import type { paymentSlice } from './paymentSlice';

runSandbox();

/** What the server tells of the cards now. */
async function told() {
  answers.outdate();
  await Promise.all([refreshCardList(), getIssueCardCheck(), getDefaultVelmoCard()]);
  return store.getState<{ payment: ReturnType<typeof paymentSlice.reducer> }>().payment;
}

it('has nothing to draw or to save where the cards are as they were', async () => {
  setUpStore();
  await sandbox.signIn();
  const known = await told();
  expect(known.cardList.length).toBeGreaterThan(1);
  expect(await told()).toBe(known);

  await sandbox.changeMember({ email: 'ann@example.com', balance: 100 });
  const { cardList } = await told();
  expect(cardList[0]).not.toBe(known.cardList[0]);
  expect(cardList[1]).toBe(known.cardList[1]);
});
