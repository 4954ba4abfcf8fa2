import { browsers } from './index.web';

const place = () => ({ replace: jest.fn(), assign: jest.fn() });
const [location, around, stop] = [place(), place(), jest.fn()];
const page = { location, top: { location: around }, stop };
beforeAll(() => Object.assign(globalThis, { window: page }));

const url = 'https://login.example/';

it.each([
  [undefined, location.replace],
  [{ redirectMethod: 'assign' }, location.assign],
  [{ redirectTarget: 'top' }, around.replace],
] as const)('leaves the page by %j, and waits until it is stopped', async (way, leave) => {
  const redirect = browsers.prepareRedirect!(way);
  const left = redirect.navigate({ url });
  expect(leave).toHaveBeenCalledWith(url);
  redirect.close();
  await expect(left).rejects.toThrow('Redirect aborted');
  expect(stop).toHaveBeenCalled();
});
