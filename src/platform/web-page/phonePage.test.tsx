import { useEffect as mockUseEffect } from 'react';
import { act, render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { WebPage } from '.';

const mockShown = jest.fn();
let mockPage: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    mockPage = props;
    mockUseEffect(() => mockShown(), []);
    return null;
  },
}));
beforeEach(() => mockShown.mockClear());

it.each(['www.shop.example', 'https://', 'javascript:alert(1)', 'about:blank'])(
  'never leads a phone’s web view to %s, which ends an iPhone’s application',
  (uri) => {
    const onError = jest.fn();
    render(<WebPage source={{ uri }} onError={onError} />);
    expect(onError).toHaveBeenCalledTimes(1);
    expect(mockShown).not.toHaveBeenCalled();
  },
);

const at = (url: string) => ({ nativeEvent: { url } }) as never;

it.each<[string, number, () => void]>([
  ['its own beginning', 1, () => mockPage.onLoadStart?.(at('about:blank'))],
  ['its own beginning, told otherwise', 1, () => mockPage.onLoadStart?.(at('data:text/html;,'))],
  ['a link in its place', 2, () => mockPage.onLoadStart?.(at('https://shop.example'))],
  ['a link that fails in its place', 2, () => mockPage.onError?.(at('tel:+12425550100'))],
  ['an iPhone’s end of it', 2, () => mockPage.onContentProcessDidTerminate?.(at(''))],
  ['an Android phone’s end of it', 2, () => mockPage.onRenderProcessGone?.(at(''))],
])('draws a text again where it has gone: %s', (_what, times, happen) => {
  const onError = jest.fn();
  render(<WebPage source={{ html: '<p>Terms</p>' }} onError={onError} />);
  act(happen);
  expect(mockShown).toHaveBeenCalledTimes(times);
  expect(onError).not.toHaveBeenCalled();
});
