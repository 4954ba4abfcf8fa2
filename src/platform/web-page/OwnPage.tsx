import { useReducer } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';
import { isOutwardLink } from './addresses';

type OwnPageProps = Omit<WebViewProps, 'key'> & { isOwn: (address: string) => boolean };

/**
 * A page whose text the application brings along. No address could load it again: it is drawn anew when the
 * system, which needs memory, has ended it.
 *
 * So it is when a link was followed in its place. An Android phone that is busy waits no longer than 250 ms
 * to hear that the link leads outside.
 */
export function OwnPage({ isOwn, onLoadStart, onError, ...props }: OwnPageProps) {
  const [life, beginAnew] = useReducer((lives: number) => lives + 1, 0);
  const hasLeft = (address: string) => isOutwardLink(address) && !isOwn(address);
  return (
    <WebView
      key={life}
      {...props}
      onRenderProcessGone={beginAnew}
      onContentProcessDidTerminate={beginAnew}
      onLoadStart={(event) => (hasLeft(event.nativeEvent.url) ? beginAnew() : onLoadStart?.(event))}
      onError={(event) => (hasLeft(event.nativeEvent.url) ? beginAnew() : onError?.(event))}
    />
  );
}
