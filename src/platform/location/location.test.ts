import { location } from '.';

const mockAsked: unknown[] = [];
jest.mock('expo-location', () => ({
  Accuracy: {},
  async getCurrentPositionAsync({ mayShowUserSettingsDialog }: Record<string, unknown>) {
    mockAsked.push(mayShowUserSettingsDialog);
    if (mayShowUserSettingsDialog)
      throw Object.assign(new Error(), { code: 'ERR_LOCATION_SETTINGS_UNSATISFIED' });
    return 'here';
  },
}));

it('has the position that there is for whoever declines Android’s offer of a better one', async () => {
  const options = { showLocationDialog: true, forceRequestLocation: true };
  expect(await location.current(options)).toBe('here');
  expect(mockAsked).toEqual([true, false]);
  await expect(location.current({ showLocationDialog: true })).rejects.toThrow();
});
