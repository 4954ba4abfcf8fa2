import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Loading } from '../loading/Loading';
import { later } from '../scene/later';
import { Sheet, SheetHeader, type SheetHandle } from '../sheet';
import { LightTheme } from '../theme';

const RichText = later(async () => ({ default: (await import('./RichText')).RichText }));

type WebViewDrawerProps = {
  ref?: Ref<SheetHandle>;
  title?: string;
  /** In HTML, or plain. */
  htmlString?: string | null;
  isLoading?: boolean;
  /** As high as its text, in place of the whole screen. */
  scaleByContentHeight?: boolean;
  /** False keeps one that could be lower at its full height, where the text scrolls. */
  isNotScroll?: boolean;
};

/** A sheet with a text to read that comes from a server. */
export function WebViewDrawer({
  ref,
  title,
  htmlString,
  isLoading,
  scaleByContentHeight = false,
  isNotScroll = true,
}: WebViewDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));
  return (
    <Sheet
      ref={sheet}
      label={title}
      height={scaleByContentHeight && isNotScroll ? undefined : 'full'}
      header={
        title && (
          <SheetHeader title={title} onClose={close} testIDs={{ row: 'content_drawer_header' }} />
        )
      }
      testID="text_drawer"
    >
      <View style={styles.text}>{isLoading ? <Loading /> : <RichText text={htmlString} />}</View>
    </Sheet>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({ text: { padding: scaled(space[4]), paddingTop: 0 } });
