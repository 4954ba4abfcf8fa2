import { Dimensions, Platform } from 'react-native';
import { display } from './index';

const sized = (width: number, height: number) => ({ width, height, scale: 2, fontScale: 1 });
afterEach(() => jest.restoreAllMocks());

// Every length of the application is reckoned by it, once.
it('knows the upright screen of a phone that lies on its side when the program starts', () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue(sized(915, 412));
  expect(display.screen()).toEqual({ width: 412, height: 915 });
  expect(display.window()).toEqual({ width: 412, height: 915 });
});

it.each([
  ['ios', { width: 600, height: 800 }],
  ['android', { width: 820, height: 1180 }],
] as const)('of a screen larger than its window, %s gives %j', (os, given) => {
  jest.replaceProperty(Platform, 'OS', os);
  const sizes = { window: sized(600, 800), screen: sized(820, 1180) };
  const listener = jest.fn();
  const stop = display.subscribe(listener);
  Dimensions.set(sizes);
  stop();
  expect(listener).toHaveBeenCalledWith(given);
  expect(display.screen()).toEqual(given);
});
