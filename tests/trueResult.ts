import { screen } from '@testing-library/react-native';
import { truthOf } from '../sandbox/world/ledger';
import { sandbox } from './sandbox';

const textOf = (id: string) => screen.queryByTestId(id)?.props.children[0];

/** Money has moved exactly once, and the result on the screen says of it what the ledger says. */
export async function expectTrueResult() {
  await screen.findByTestId('payment_amount');
  const { movement, amounts, fee } = truthOf(await sandbox.ledger());
  expect(amounts).toContain(textOf('payment_amount'));
  expect(textOf('payment_status_fee_value')).toBe(fee);
  return movement;
}
