import { View, type StyleProp, type ViewStyle } from 'react-native';
import { WebPage, type WebPageProps, type WebPageSource } from '@/platform/web-page';
import { themeStyle } from './themeStyle';

type WebViewProps = Omit<WebPageProps, 'source'> & {
  /** A page's address. It goes before a text, and a text before a file. */
  uri?: string;
  /** HTML from a server. Its links open outside the application. */
  htmlString?: string;
  /** A packed page. */
  file?: number;
  /** Gives the text the width of the screen, and paragraphs that read well. */
  hasHeader?: boolean;
  style?: StyleProp<ViewStyle>;
};

const head = `<html><head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
<meta name="apple-mobile-web-app-capable" content="yes">
${themeStyle}
<style>
  body { display: block; zoom: 1; margin: 0; padding: 16px }
  p { display: block; margin: 0 0 16px; text-rendering: geometricPrecision }
</style></head>`;

function sourceOf({ uri, htmlString, file, hasHeader }: WebViewProps): WebPageSource | undefined {
  if (uri) return { uri };
  if (htmlString)
    return { html: hasHeader ? `${head}${htmlString}</html>` : themeStyle + htmlString };
  return file === undefined ? undefined : { file };
}

/** Shows a web page, or a text that a server wrote for one. */
export function WebView({ uri, htmlString, file, hasHeader, style, ...page }: WebViewProps) {
  const source = sourceOf({ uri, htmlString, file, hasHeader });
  return <View style={style ?? fill}>{source && <WebPage {...page} source={source} />}</View>;
}

const fill = { flex: 1 };
