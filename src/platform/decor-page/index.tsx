import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '../web-page/addresses';
import { type DecorPageProps, saysItIsOver } from './types';

/** A page that plays above the screens. It keeps nothing, gets no press and leads nowhere. */
export const DecorPage = ({ uri, onOver }: DecorPageProps) =>
  isWebAddress(uri) ? (
    <WebView
      source={{ uri }}
      originWhitelist={['*']}
      incognito
      domStorageEnabled={false}
      sharedCookiesEnabled={false}
      setSupportMultipleWindows={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      scrollEnabled={false}
      pointerEvents="none"
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => url === uri || isTopFrame === false}
      onMessage={({ nativeEvent: { data } }) => saysItIsOver(data) && onOver()}
      onError={onOver}
      onHttpError={onOver}
      style={styles.page}
    />
  ) : null;

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
