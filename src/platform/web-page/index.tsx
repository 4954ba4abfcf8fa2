import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent } from 'react';
import { openAddress } from '../links';
import { isOutwardLink, isWebAddress, originOf } from './addresses';
import { LastingPage } from './LastingPage';
import { OwnPage } from './OwnPage';
import type { WebPageProps } from './types';
import { withoutUnpressed } from './unpressed';

export type { WebPageProps, WebPageSource } from './types';

function openOutside(address: string): false {
  // Nothing happens where the phone has nothing to open it with.
  if (isOutwardLink(address)) openAddress(address).catch(() => undefined);
  return false;
}

/** A built application's Android knows what is packed with it by its name alone. */
function packed(file: number) {
  const { uri } = Asset.fromModule(file);
  return { uri: uri.includes(':') ? uri : `file:///android_res/raw/${uri}.html` };
}

/** An iPhone ends the application that leads a web view to such an address. */
function NoPage({ onError }: Pick<WebPageProps, 'onError'>) {
  const tell = useEffectEvent(() => onError?.(new Error('This is no address of a web page.')));
  useEffect(() => tell(), []);
  return null;
}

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
    const isOwn = (address: string) => address.startsWith(own);
    return (
      <OwnPage
        {...common}
        source={text}
        javaScriptEnabled={false}
        isOwn={isOwn}
        onShouldStartLoadWithRequest={({ url }) => isOwn(url) || openOutside(url)}
      />
    );
  }

  const { uri } = source;
  if (!isWebAddress(uri)) return <NoPage key={uri} onError={onError} />;
  return (
    <LastingPage
      {...common}
      source={{ uri }}
      onShouldStartLoadWithRequest={({ url }) =>
        isWebAddress(url) || url.startsWith('about:') || openOutside(url)
      }
      onMessage={({ nativeEvent: { data, url } }) => {
        if (originOf(url) === originOf(uri)) onMessage?.(data);
      }}
    />
  );
}
