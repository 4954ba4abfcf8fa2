import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { backButton } from '@/platform/back';
import { useInsets } from '../helpers/insets';
import { useNativeDriver } from '../helpers/nativeDriver';
import { useTakesPresses } from '../hooks/useTakesPresses';
import { takeFocus } from '../modal/focus';
import { LightTheme } from '../theme';
import { createDrag } from './drag';
import { SheetScroll } from './scroll';
import type { SheetProps } from './Sheet';
import { useCovered } from './useCovered';

type SheetPanelProps = Omit<SheetProps, 'ref' | 'isInPlace'> & {
  isOpen: boolean;
  close: () => void;
};

const rising = { toValue: 1, duration: 280, easing: Easing.out(Easing.cubic), useNativeDriver };
const sinking = { toValue: 0, duration: 200, easing: Easing.in(Easing.quad), useNativeDriver };

export function SheetPanel({
  isOpen,
  close,
  label,
  header,
  footer,
  children,
  height,
  scrolls = true,
  isDraggable = true,
  closesOnBackdrop = true,
  closesOnBack = true,
  style,
  testID = 'sheet',
  onOpened,
  onDismiss,
  onClosed,
}: SheetPanelProps) {
  const { top, bottom } = useInsets();
  const { covered, keyboardVisible, onAreaLayout } = useCovered();
  const takesPresses = useTakesPresses();
  /** 0 below the screen's edge, 1 in its place. */
  const [progress] = useState(() => new Animated.Value(0));
  const [ownHeight, setOwnHeight] = useState(scaledSize.deviceHeight);
  const panel = useRef<View>(null);

  function dismiss(by: 'back' | 'drag' | 'backdrop') {
    if (!isOpen) return;
    onDismiss?.(by);
    close();
  }

  const onArrived = useEffectEvent(() => (isOpen ? onOpened?.() : onClosed?.()));
  useEffect(() => {
    const way = Animated.timing(progress, isOpen ? rising : sinking);
    way.start(({ finished }) => finished && onArrived());
    return () => way.stop();
  }, [isOpen, progress]);

  useEffect(() => takeFocus(panel.current), []);

  const onBack = useEffectEvent(() => {
    if (closesOnBack) dismiss('back');
    return true;
  });
  // The newest sheet is asked first, and takes only its own answer with it when it closes.
  useEffect(() => (isOpen ? backButton.subscribe(() => onBack()) : undefined), [isOpen]);

  const [drag] = useState(createDrag);
  const pull = {
    isEnabled: isDraggable,
    // Once it is on its way out, a finger that still holds it must not stop it.
    onMove: (distance: number) => isOpen && progress.setValue(1 - distance / ownHeight),
    onEnd(distance: number, isThrown: boolean) {
      if (!isOpen) return;
      if (isThrown || distance > ownHeight / 3) dismiss('drag');
      else Animated.timing(progress, rising).start();
    },
  };
  const pullContent = { ...pull, isEnabled: isDraggable && !keyboardVisible };

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [ownHeight, 0] });
  const clearOfEdge = { paddingBottom: covered ? 0 : bottom };

  return (
    <View
      onLayout={onAreaLayout}
      pointerEvents={isOpen && takesPresses ? 'auto' : 'box-only'}
      style={[styles.area, { paddingTop: top + topGap, paddingBottom: covered }]}
    >
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={styles.whole}
          onPress={() => closesOnBackdrop && dismiss('backdrop')}
          testID={`${testID}_backdrop`}
        />
      </Animated.View>
      <Animated.View
        ref={panel}
        role="dialog"
        aria-modal
        aria-label={label}
        tabIndex={-1}
        testID={testID}
        onLayout={({ nativeEvent }) => setOwnHeight(nativeEvent.layout.height)}
        style={[
          styles.panel,
          height === 'full' ? styles.full : { height },
          style,
          { transform: [{ translateY }] },
        ]}
      >
        {!!header && <View {...drag.header(pull)}>{header}</View>}
        <View
          {...drag.content(pullContent, !scrolls)}
          style={height ? styles.whole : styles.fitting}
        >
          {scrolls ? (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              bounces={false}
              scrollEventThrottle={16}
              onScroll={drag.onScroll}
              contentContainerStyle={!footer && clearOfEdge}
            >
              {children}
            </ScrollView>
          ) : (
            <SheetScroll value={drag.onScroll}>{children}</SheetScroll>
          )}
        </View>
        {!!footer && <View style={clearOfEdge}>{footer}</View>}
      </Animated.View>
    </View>
  );
}

const { colors, radius, shadows } = LightTheme;
/** What stays in sight of the screen behind, however high a sheet is. */
const topGap = scaledSize.verticalScale(12);
const corner = scaled(radius['2xl']);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black60 },
  whole: { flex: 1 },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: colors.background,
    outlineWidth: 0,
    outlineStyle: 'solid',
    // Else a mouse that drags the sheet also marks its text.
    userSelect: 'none',
    ...shadows[8],
  },
  full: { flexGrow: 1 },
  fitting: { flexShrink: 1 },
});
