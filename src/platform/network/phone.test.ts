import { NativeModules } from 'react-native';
import { network } from '.';

it('asks nobody whether an iPhone that is connected has the Internet', async () => {
  const ask = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Nobody is asked'));
  const { getCurrentState } = NativeModules.RNCNetInfo as Record<string, jest.Mock>;
  getCurrentState!.mockResolvedValue({ type: 'wifi', isConnected: true, details: null });
  const state = { type: 'wifi', isConnected: true, isInternetReachable: true };
  expect(await network.fetch()).toEqual(state);
  expect(ask).not.toHaveBeenCalled();
});
