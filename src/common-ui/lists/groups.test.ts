import { withoutRepeats } from './groups';

it('keeps one of an item that two pages hold, and both of two that share a name', () => {
  const [newest, moved, other] = [{ id: 3 }, { id: 2, amount: 5 }, { id: 2, amount: 7 }];
  const items = [newest, moved, { ...moved }, other];
  expect(withoutRepeats(items, ({ id }) => String(id))).toEqual([newest, moved, other]);
});
