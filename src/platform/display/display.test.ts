import { Dimensions } from 'react-native';
import { display } from './index';

// Every length of the application is reckoned by it, once.
it('knows the upright screen of a phone that lies on its side when the program starts', () => {
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 915, height: 412, scale: 2, fontScale: 1 });
  expect(display.screen()).toEqual({ width: 412, height: 915 });
  expect(display.window()).toEqual({ width: 412, height: 915 });
});
