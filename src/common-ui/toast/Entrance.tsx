import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '../helpers/nativeDriver';
import type { ToastSettings } from './types';

type EntranceProps = Pick<ToastSettings, 'animationType' | 'animationDuration' | 'placement'> & {
  isLeaving: boolean;
  onGone: () => void;
  children: ReactNode;
};

/** Brings a toast in and takes it out again. */
export function Entrance({
  isLeaving,
  animationType = 'slide-in',
  animationDuration,
  placement,
  onGone,
  children,
}: EntranceProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const tellGone = useEffectEvent(onGone);
  const move = useEffectEvent(() =>
    Animated.timing(progress, {
      toValue: isLeaving ? 0 : 1,
      duration: animationDuration ?? (isLeaving ? 150 : 200),
      useNativeDriver,
    }).start(({ finished }) => finished && isLeaving && tellGone()),
  );
  useEffect(() => move(), [isLeaving]);

  const from = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const beyond = placement === 'bottom' ? 40 : -40;
  const transform =
    animationType === 'zoom-in' ? [{ scale: from(0.8, 1) }] : [{ translateY: from(beyond, 0) }];
  return <Animated.View style={{ opacity: progress, transform }}>{children}</Animated.View>;
}
