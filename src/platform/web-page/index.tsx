import { Asset } from 'expo-asset';
import { WebView } from 'react-native-webview';
import { openAddress } from '../links';
import { isOutwardLink, isWebAddress, originOf } from './addresses';
import type { WebPageProps } from './types';
import { withoutUnpressed } from './unpressed';

export type { WebPageProps, WebPageSource } from './types';

function openOutside(address: string): false {
  // Nothing happens where the phone has nothing to open it with.
  if (isOutwardLink(address)) openAddress(address).catch(() => undefined);
  return false;
}

const packed = (file: number) => ({ uri: Asset.fromModule(file).uri });

/** Draws a web page in a box. */
export function WebPage({
  source,
  title,
  onLoadStart,
  onLoadEnd,
  onError,
  onMessage,
}: WebPageProps) {
  const common = {
    accessibilityLabel: title,
    // Every address comes to the filter below, none straight to the system.
    originWhitelist: ['*'],
    setSupportMultipleWindows: false,
    nestedScrollEnabled: true,
    onLoadStart,
    onLoadEnd,
    onError: ({ nativeEvent }: { nativeEvent: { description: string } }) =>
      onError?.(new Error(nativeEvent.description)),
  };
  if (!('uri' in source)) {
    // The filter below can't tell a press from what the text opens by itself.
    const text = 'html' in source ? { html: withoutUnpressed(source.html) } : packed(source.file);
    const own = 'uri' in text ? text.uri : 'about:blank';
    return (
      <WebView
        {...common}
        source={text}
        javaScriptEnabled={false}
        onShouldStartLoadWithRequest={({ url }) => url.startsWith(own) || openOutside(url)}
      />
    );
  }

  const { uri } = source;
  return (
    <WebView
      {...common}
      source={{ uri: isWebAddress(uri) ? uri : 'about:blank' }}
      onShouldStartLoadWithRequest={({ url }) =>
        isWebAddress(url) || url.startsWith('about:') || openOutside(url)
      }
      onMessage={({ nativeEvent: { data, url } }) => {
        if (originOf(url) === originOf(uri)) onMessage?.(data);
      }}
    />
  );
}
