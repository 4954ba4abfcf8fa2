import { NavigationService } from './NavigationService';
import { useRouteParams } from './routes';

/** Judged by the compiler alone: what stands below a note must not compile. */
export function Misspelt() {
  const source = { uri: 'https://example.com/a.png' };
  NavigationService.navigate('imageFullScreen', { source });
  // @ts-expect-error a misspelt parameter
  NavigationService.navigate('imageFullScreen', { sauce: source });
  // @ts-expect-error one that the screen can't do without
  NavigationService.push('imageFullScreen');
  // @ts-expect-error one of another kind
  NavigationService.replace('signInScreen', { visibleBackButton: 'no' });
  // @ts-expect-error one that the route doesn't take, such as a PIN
  NavigationService.navigateWithoutAuthentication('paymentQRCode', { pin: '1234' });
  // @ts-expect-error a route that there isn't
  NavigationService.navigate('aboutScreem');
  // @ts-expect-error what a screen isn't opened with
  return useRouteParams<'imageFullScreen'>().sauce;
}
