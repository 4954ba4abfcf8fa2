import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { keyboard } from '@/platform/keyboard';
import { useScreenCovered } from '../hooks/useScreenCovered';
import { Layer } from '../modal/Layer';
import { LightTheme } from '../theme';
import type * as Panel from './SheetPanel';

export type SheetHandle = { open(): void; close(): void };

export type SheetProps = {
  ref?: Ref<SheetHandle>;
  /** What a screen reader calls it. */
  label?: string;
  /** Above the content, always in sight. It also is what the sheet can always be dragged by. */
  header?: ReactNode;
  /** Below the content, always in sight. */
  footer?: ReactNode;
  children?: ReactNode;
  /** Else the sheet is as high as what it holds. It never is higher than the room there is. */
  height?: number | 'full';
  /** False for content that scrolls by itself, such as a list. It then also keeps clear of the edge. */
  scrolls?: boolean;
  /** Whether dragging it down closes it. */
  isDraggable?: boolean;
  /** Whether a press beside it closes it. */
  closesOnBackdrop?: boolean;
  /** Whether the back button closes it. It never gets past an open sheet. */
  closesOnBack?: boolean;
  /** One point of it stays in view while it is closed. */
  isAlwaysOpen?: boolean;
  /** Draws it where it stands, for a caller that itself lies above the screens. */
  isInPlace?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onOpened?: () => void;
  /** The member closes it: by the back button, by dragging it or with a press beside it. */
  onDismiss?: (by: 'back' | 'drag' | 'backdrop') => void;
  /** It has gone, whatever closed it. */
  onClosed?: () => void;
};

/** It belongs to what is covered, or to what goes. Where none is shown, the focus stays where it is. */
const hideKeyboard = () => keyboard.height() > 0 && keyboard.dismiss();

/** The one sheet of the application: it rises from the bottom edge, above every screen. */
export function Sheet({ ref, isInPlace, isAlwaysOpen, ...props }: SheetProps) {
  const [stage, setStage] = useState<'open' | 'closing' | 'gone'>('gone');
  const close = () => {
    // A drawer that only stands by, closed, leaves the keyboard to the form around it.
    if (stage === 'open') hideKeyboard();
    setStage((now) => (now === 'open' ? 'closing' : now));
  };
  useImperativeHandle(ref, () => ({
    open() {
      hideKeyboard();
      setStage('open');
    },
    close,
  }));

  useScreenCovered(() => {
    if (stage !== 'open' || props.closesOnBack === false) return;
    props.onDismiss?.('back');
    close();
  });

  if (stage === 'gone') {
    if (!isAlwaysOpen) return null;
    const edge = <View style={styles.edge} testID={`${props.testID ?? 'sheet'}_edge`} />;
    return isInPlace ? (
      edge
    ) : (
      <Layer key="edge" letsThrough>
        {edge}
      </Layer>
    );
  }
  // Evaluated when a sheet is first opened.
  const { SheetPanel } = require('./SheetPanel') as typeof Panel;
  const panel = (
    <SheetPanel
      {...props}
      isOpen={stage === 'open'}
      close={close}
      onClosed={() => {
        setStage('gone');
        props.onClosed?.();
      }}
    />
  );
  return isInPlace ? panel : <Layer>{panel}</Layer>;
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 1,
    backgroundColor: LightTheme.colors.background,
  },
});
