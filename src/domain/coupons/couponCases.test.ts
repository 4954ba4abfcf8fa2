import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { getCouponList } from './couponCases';

runSandbox();
beforeEach(() => void setUpStore());

it.each([
  ['a guest', 'getCategoryDetail'],
  ['a member', 'getLinqoGroupCategory'],
])('a merchant’s coupons are there for %s', async (who, operation) => {
  if (who === 'a member') await sandbox.signIn();
  const page = { pageIndex: 1, pageSize: 3 };
  const outcome = await getCouponList({ fkUser: 2001, groupID: 2, linqoType: 2, ...page });
  expect(outcome).toMatchObject({
    kind: 'accepted',
    result: [{ couponName: '15% off at Harbour Coffee', percentOff: 15 }, {}, {}],
  });
  expect(await sandbox.requests(operation)).toHaveLength(1);
});
