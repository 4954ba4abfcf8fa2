import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { os } from '../os';
import { isWebAddress } from '../web-page/addresses';
import { type DecorPageProps, saysItIsOver } from './types';

/** A page that plays above the screens. It keeps nothing, gets no press and opens nothing outside. */
export const DecorPage = ({ uri, text, onOver, testID }: DecorPageProps) =>
  isWebAddress(uri) ? (
    <WebView
      source={text ? { html: text, baseUrl: uri } : { uri }}
      testID={testID}
      originWhitelist={['*']}
      // Android would forget what all other pages keep as well.
      incognito={os() === 'ios'}
      cacheEnabled={false}
      domStorageEnabled={false}
      sharedCookiesEnabled={false}
      setSupportMultipleWindows={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      scrollEnabled={false}
      pointerEvents="none"
      // A phone writes the address in its own way, and the server may lead on to another.
      onShouldStartLoadWithRequest={({ url }) => isWebAddress(url) || url.startsWith('about:')}
      onMessage={({ nativeEvent: { data } }) => saysItIsOver(data) && onOver()}
      onError={onOver}
      onHttpError={onOver}
      onRenderProcessGone={onOver}
      onContentProcessDidTerminate={onOver}
      style={styles.page}
    />
  ) : null;

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
