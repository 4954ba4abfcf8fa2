import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Loading } from '../loading/Loading';
import { useInsets } from '../helpers/insets';
import { later } from '../scene/later';
import { Sheet, SheetHeader, type SheetHandle } from '../sheet';
import { LightTheme } from '../theme';
import { isHtml } from './isHtml';

const RichText = later(async () => ({ default: (await import('./RichText')).RichText }));
const WebView = later(async () => ({ default: (await import('../web-view')).WebView }));

type WebViewDrawerProps = {
  ref?: Ref<SheetHandle>;
  title?: string;
  /** In HTML, or plain. */
  htmlString?: string | null;
  /** Whether `isLoading` says anything. */
  useLoading?: boolean;
  isLoading?: boolean;
  /**
   * As high as its text, which is drawn as one of the application's own. Else a text in HTML is the page that it
   * is, with tables and pictures: without scripts, and in an origin of its own.
   */
  scaleByContentHeight?: boolean;
  /** False keeps one that could be lower at its full height, where the text scrolls. */
  isNotScroll?: boolean;
};

/** A sheet with a text to read that comes from a server. */
export function WebViewDrawer({
  ref,
  title,
  htmlString,
  useLoading = false,
  isLoading,
  scaleByContentHeight = false,
  isNotScroll = true,
}: WebViewDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  const { bottom } = useInsets();
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));
  const isWaiting = useLoading && !!isLoading;
  const isPage = !scaleByContentHeight && !isWaiting && isHtml(htmlString);
  return (
    <Sheet
      ref={sheet}
      label={title}
      height={scaleByContentHeight && isNotScroll ? undefined : 'full'}
      header={
        title && (
          <SheetHeader
            hasIconClose
            title={title}
            onClose={close}
            testIDs={{ row: 'content_drawer_header' }}
          />
        )
      }
      // A page scrolls by itself, and no sheet can tell how far.
      scrolls={!isPage}
      isDraggable={!isPage}
      testID="text_drawer"
    >
      {isPage ? (
        <View style={[styles.page, { paddingBottom: bottom }]}>
          <WebView hasHeader htmlString={htmlString ?? ''} title={title} />
        </View>
      ) : (
        <View style={styles.text}>{isWaiting ? <Loading /> : <RichText text={htmlString} />}</View>
      )}
    </Sheet>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  text: { padding: scaled(space[4]), paddingTop: 0 },
  page: { flex: 1 },
});
