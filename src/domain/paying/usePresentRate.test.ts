import { renderHook } from '@testing-library/react-native';
import { usePresentRate } from './usePresentRate';

it.each([
  [{ points: 1000, pointRate: 0.01 }, [[{ pointRate: 0.02 }]]],
  [{ points: 0, pointRate: 0.01 }, []],
])('counts %j anew once points are worth something else', (choices, chosen) => {
  const choose = jest.fn();
  const { rerender } = renderHook((rate: number) => usePresentRate(rate, { choices, choose }), {
    initialProps: 0.01,
  });
  expect(choose).not.toHaveBeenCalled();
  rerender(0.02);
  expect(choose.mock.calls).toEqual(chosen);
});
