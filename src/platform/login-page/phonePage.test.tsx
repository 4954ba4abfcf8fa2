import { act, render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { LoginPage } from '.';

let mockPage: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    mockPage = props;
    return null;
  },
}));

const [onEnd, onError] = [jest.fn(), jest.fn()];
const end = 'https://app?code=1';
const event = (url: string) => ({ nativeEvent: { url, description: 'No such host' } }) as never;
const ways: Record<string, () => void> = {
  'is asked about it': () => void mockPage.onShouldStartLoadWithRequest?.({ url: end } as never),
  'sees it begin': () => mockPage.onLoadStart?.(event(end)),
  'sees it fail': () => mockPage.onError?.(event(end)),
};

it.each(Object.keys(ways))('ends a login once, whether it first %s', (first) => {
  const others = { title: '', onShown: jest.fn(), onMessage: jest.fn() };
  render(
    <LoginPage
      {...{ ...others, onEnd, onError }}
      address="https://login.example"
      redirectAddress="https://app"
    />,
  );
  act(() => ways[first]?.());
  expect(onEnd.mock.calls).toEqual([[end]]);
  act(() => Object.values(ways).forEach((tell) => tell()));
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(onError).not.toHaveBeenCalled();
  act(() => mockPage.onError?.(event('https://login.example')));
  expect(onError).toHaveBeenCalledTimes(1);
  jest.clearAllMocks();
});
