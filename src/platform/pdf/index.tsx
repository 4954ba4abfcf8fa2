import { WebView } from 'react-native-webview';
import { isWebAddress } from '../web-page/addresses';
import type { PdfProps } from './types';

/** Draws a PDF document. */
export const Pdf = ({ uri, title, onLoaded, onError }: PdfProps) => (
  <WebView
    accessibilityLabel={title}
    source={{ uri: isWebAddress(uri) ? uri : 'about:blank' }}
    originWhitelist={['*']}
    javaScriptEnabled={false}
    setSupportMultipleWindows={false}
    onLoadEnd={onLoaded}
    onError={onError}
    onHttpError={onError}
  />
);
