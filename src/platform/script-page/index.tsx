import { StyleSheet } from 'react-native';
import { openAddress } from '../links';
import { isOutwardLink, originOf } from '../web-page/addresses';
import { OwnPage } from '../web-page/OwnPage';
import type { ScriptPageProps } from './types';

export { channel, type ScriptPageProps } from './types';

/** Runs a page of the application's own with an outside service's script in it. */
export function ScriptPage({ html, baseUrl, title, onMessage }: ScriptPageProps) {
  const own = originOf(baseUrl);
  const isOwn = (address: string) => address.startsWith('about:') || originOf(address) === own;
  return (
    <OwnPage
      accessibilityLabel={title}
      source={{ html, baseUrl }}
      originWhitelist={['*']}
      isOwn={isOwn}
      setSupportMultipleWindows={false}
      style={styles.page}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (isOwn(url)) onMessage(data);
      }}
      // The service's own frames load as they like; a link in them leads outside.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isTopFrame === false || isOwn(url)) return true;
        if (isOutwardLink(url)) openAddress(url).catch(() => undefined);
        return false;
      }}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
