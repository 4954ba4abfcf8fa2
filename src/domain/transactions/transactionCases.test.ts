import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { getUserTransactionsV2 } from './transactionCases';

runSandbox();

it('asks for all kinds by the name that the server has for them', async () => {
  setUpStore();
  await sandbox.signIn();
  const operation = 'getTransactionCategoryList';
  await sandbox.change({ operation, status: 500 });
  await sandbox.change({ operation, answer: { result: [{ title: 'All', type: 'EVERYTHING' }] } });
  for (const [index, type] of [undefined, undefined, 'BillPayTransaction', undefined].entries())
    await getUserTransactionsV2({ pageIndex: index + 1, pageSize: 15, type });
  const asked = await sandbox.requests('getUserTransactions2');
  expect(asked.map(({ variables }) => variables)).toMatchObject(
    ['', 'EVERYTHING', 'BillPayTransaction', 'EVERYTHING'].map((type) => ({ input: { type } })),
  );
  expect(await sandbox.requests(operation)).toHaveLength(2);
});
