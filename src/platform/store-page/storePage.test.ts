import { Linking } from 'react-native';
import { openStorePage } from '.';

it('finds an application that is sold in its tenant’s country alone', async () => {
  const page = 'https://apps.apple.com/bs/app/id1';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const isSoldThere = new URL(String(address)).searchParams.get('country') === 'BS';
    return Response.json({ results: isSoldThere ? [{ trackViewUrl: page }] : [] });
  });
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openStorePage();
  expect(open).toHaveBeenCalledWith(page);
});
