import { act, renderHook } from '@testing-library/react-native';
import { accepted, quoted } from './outcomes';
import { type PaymentWay, usePaying } from './usePaying';

it('pays nothing for what was changed in the moment of the press', async () => {
  const confirm = jest.fn(async () => accepted('paid'));
  const way: PaymentWay<{ amount: number }, { total: number }, string> = {
    quote: async (choices) => quoted(choices, { total: choices.amount }),
    pay: async () => accepted('paid'),
    confirm: confirm as never,
  };
  const { result } = renderHook(() => usePaying(way, { choices: { amount: 15 } }));
  await act(async () => undefined);
  await act(async () => {
    const { choose, pay } = result.current;
    choose({ amount: 150 });
    await pay();
  });
  expect(confirm).not.toHaveBeenCalled();
  expect(result.current.figures).toEqual({ total: 150 });
  await act(() => result.current.pay());
  expect(confirm).toHaveBeenCalledTimes(1);
});
