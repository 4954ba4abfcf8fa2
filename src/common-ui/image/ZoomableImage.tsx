import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  GestureStateManager,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CachedImage, type CachedImageProps } from '@/platform/image-cache';

type ZoomableImageProps = {
  source: CachedImageProps['source'];
  /** How far a double tap zooms in. */
  doubleTapScale?: number;
  /** A picture that was pinched smaller than itself grows back. */
  minScale?: number;
  maxScale?: number;
  onInteractionStart?: () => void;
  onDoubleTap?: () => void;
  /** The picture is back in its place, whole. */
  onResetAnimationEnd?: () => void;
  accessibilityLabel?: string;
};

/** A picture that two fingers or a double tap enlarge, and one finger then moves. */
export function ZoomableImage({
  source,
  doubleTapScale = 3,
  minScale = 0.8,
  maxScale = 5,
  onInteractionStart,
  onDoubleTap,
  onResetAnimationEnd,
  accessibilityLabel,
}: ZoomableImageProps) {
  const size = useSharedValue({ width: 0, height: 0 });
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // One for each gesture: the second finger may come or go while the first one moves the picture.
  const scaleBefore = useSharedValue(1);
  const placeBefore = useSharedValue({ x: 0, y: 0 });

  const tellStart = () => {
    'worklet';
    if (onInteractionStart) scheduleOnRN(onInteractionStart);
  };
  /** The picture never leaves a gap at the edges of its box. */
  const moveTo = (nextX: number, nextY: number) => {
    'worklet';
    const within = (value: number, length: number) => {
      const most = Math.max((length * (scale.get() - 1)) / 2, 0);
      return Math.min(Math.max(value, -most), most);
    };
    x.set(within(nextX, size.get().width));
    y.set(within(nextY, size.get().height));
  };
  const reset = () => {
    'worklet';
    x.set(withTiming(0));
    y.set(withTiming(0));
    scale.set(
      withTiming(1, undefined, (isFinished) => {
        if (isFinished && onResetAnimationEnd) scheduleOnRN(onResetAnimationEnd);
      }),
    );
  };

  const pinch = usePinchGesture({
    onActivate() {
      scaleBefore.set(scale.get());
      tellStart();
    },
    onUpdate(event) {
      scale.set(Math.min(Math.max(scaleBefore.get() * event.scale, minScale), maxScale));
      moveTo(x.get(), y.get());
    },
    onDeactivate() {
      if (scale.get() <= 1) reset();
    },
  });
  // A whole picture has nowhere to go: what it stands in may follow the finger instead.
  const pan = usePanGesture({
    averageTouches: true,
    manualActivation: true,
    onTouchesMove({ handlerTag }) {
      if (scale.get() > 1) GestureStateManager.activate(handlerTag);
      else GestureStateManager.fail(handlerTag);
    },
    onActivate() {
      placeBefore.set({ x: x.get(), y: y.get() });
      tellStart();
    },
    onUpdate({ translationX, translationY }) {
      moveTo(placeBefore.get().x + translationX, placeBefore.get().y + translationY);
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    onDeactivate() {
      if (onDoubleTap) scheduleOnRN(onDoubleTap);
      if (scale.get() > 1) reset();
      else scale.set(withTiming(doubleTapScale));
    },
  });
  const gestures = useSimultaneousGestures(pinch, pan, doubleTap);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return (
    <GestureDetector gesture={gestures}>
      <View
        style={styles.box}
        onLayout={({ nativeEvent }) => size.set(nativeEvent.layout)}
        collapsable={false}
      >
        <Animated.View style={[styles.box, style]}>
          <CachedImage
            source={source}
            resizeMode="contain"
            isZoomable
            style={StyleSheet.absoluteFill}
            accessibilityLabel={accessibilityLabel}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, overflow: 'hidden' } });
