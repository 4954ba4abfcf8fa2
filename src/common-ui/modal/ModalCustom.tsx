import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { scaledSize } from '@/core';
import { useNativeDriver } from '../helpers/nativeDriver';
import { LightTheme } from '../theme';
import { WholeScreen } from './WholeScreen';

type ModalCustomProps = {
  visible?: boolean;
  /** Milliseconds of the way in and out. */
  duration?: number;
  /** What a screen reader calls it. */
  label?: string;
  /** Lets the screen beneath show through. */
  transparent?: boolean;
  /** The member wants to leave, by the back button: the caller clears `visible`. */
  onRequestClose?: () => void;
  /** It is in its place. */
  onShow?: () => void;
  /** It has gone. */
  onDismiss?: () => void;
  children?: ReactNode;
};

/** A whole screen that slides in from the bottom edge. Sheets opened in it lie above it. */
export function ModalCustom({
  visible = false,
  duration = 300,
  label,
  transparent = false,
  onRequestClose,
  onShow,
  onDismiss,
  children,
}: ModalCustomProps) {
  const [isShown, setShown] = useState(visible);
  const [offset] = useState(() => new Animated.Value(scaledSize.deviceHeightScreen));
  if (visible && !isShown) setShown(true);

  const onArrived = useEffectEvent(() => {
    if (visible) return onShow?.();
    setShown(false);
    onDismiss?.();
  });
  useEffect(() => {
    if (!isShown) return;
    const toValue = visible ? 0 : scaledSize.deviceHeightScreen;
    const way = Animated.timing(offset, { toValue, duration, useNativeDriver });
    let isNewest = true;
    // A tab that another one covers is cut short on its way, and never gets any further.
    way.start(() => isNewest && onArrived());
    return () => {
      isNewest = false;
      way.stop();
    };
  }, [visible, isShown, duration, offset]);

  if (!isShown) return null;
  return (
    <WholeScreen label={label} onClose={() => onRequestClose?.()} style={styles.area}>
      <Animated.View
        style={[
          styles.screen,
          !transparent && styles.ground,
          { transform: [{ translateY: offset }] },
        ]}
      >
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }}>{children}</NavigationContainer>
        </NavigationIndependentTree>
      </Animated.View>
    </WholeScreen>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  screen: { flex: 1 },
  ground: { backgroundColor: LightTheme.colors.white },
});
