import { AppConfig } from '@/core';
import { answers, defineCase, RewardsAccountInfoGQL } from '@/api';
import { runSandbox, sandbox } from '../../tests/sandbox';
import { setUpStore } from '../../tests/store';
import { median, row } from '../row.cjs';

const rounds = 1_000;
const warmUp = 200;
const entry = RewardsAccountInfoGQL.GetRewardInfo;
const getRewards = defineCase('bench/getRewards', entry);

async function fetchPlainly(token: string) {
  const response = await fetch(AppConfig.GRAPHQL_URL ?? '', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', token },
    body: JSON.stringify({ query: entry.query, variables: { input: {} } }),
  });
  await response.json();
}

async function goTheWholeRoad() {
  // No question is answered without a request.
  answers.outdate();
  const { kind } = await getRewards();
  if (kind !== 'accepted') throw new Error(`The answer was ${kind}`);
}

async function microsecondsOf(step: () => Promise<void>) {
  const from = process.hrtime.bigint();
  await step();
  return Number(process.hrtime.bigint() - from) / 1_000;
}

runSandbox();

it('measures the road', async () => {
  const store = setUpStore();
  await sandbox.signIn();
  const token = store.getState().auth.profile?.loginInformation?.token ?? '';
  const plain: number[] = [];
  const whole: number[] = [];
  // By turns, so that whatever else the machine does slows both.
  for (let round = 0; round < warmUp + rounds; round += 1) {
    plain.push(await microsecondsOf(() => fetchPlainly(token)));
    whole.push(await microsecondsOf(goTheWholeRoad));
  }
  const [fetched, asked] = [plain, whole].map((times) => median(times.slice(warmUp)));
  process.stdout.write(
    `${row('One request, as a plain fetch and as a use case', fetched!, asked!, 'µs')}\n`,
  );
}, 60_000);
