import { useEvent, useEventListener } from 'expo';
import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { scaled } from '@/core';
import { os } from '@/platform/os';
import type { VideoPlayer } from '@/platform/video';
import { useNativeDriver } from '../helpers/nativeDriver';
import { Loading } from '../loading/Loading';
import { LightTheme } from '../theme';
import { ControlButton } from './ControlButton';
import { ProgressBar } from './ProgressBar';
import { seek } from './usePlayback';
import { VolumeControl } from './VolumeControl';
import { translate } from './texts';

const shownFor = 5_000;

type VideoControlsProps = {
  player: VideoPlayer;
  isLoaded: boolean;
  /** Stands at the top, across from the volume. */
  toolbar?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The application's own controls over a video. They fade out while it plays; a tap brings them back. */
export function VideoControls({ player, isLoaded, toolbar, style }: VideoControlsProps) {
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const [hasEnded, setEnded] = useState(false);
  useEventListener(player, 'playToEnd', () => setEnded(true));
  // Some devices tell of the end before they tell that nothing plays any more.
  useEventListener(player, 'playingChange', (now) => now.isPlaying && setEnded(false));

  const [isHidden, setHidden] = useState(false);
  const isShown = !isPlaying || !isHidden;
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    Animated.timing(opacity, { toValue: isShown ? 1 : 0, duration: 300, useNativeDriver }).start();
    if (!isPlaying || !isShown) return undefined;
    const timer = setTimeout(() => setHidden(true), shownFor);
    return () => clearTimeout(timer);
  }, [isShown, isPlaying, opacity]);

  function rewind() {
    setEnded(false);
    if (os() === 'ios') return player.replay();
    // There the member presses play to start again: a video that isn't paused would go on by itself.
    player.pause();
    seek(player, 0);
  }
  const main = hasEnded
    ? { label: translate('media.replay'), name: 'replay' as const, onPress: rewind }
    : isPlaying
      ? { label: translate('media.pause'), name: 'pause' as const, onPress: () => player.pause() }
      : {
          label: translate('media.play'),
          name: 'play-arrow' as const,
          onPress: () => player.play(),
        };

  return (
    <View style={[StyleSheet.absoluteFill, style]}>
      <Pressable
        aria-label={translate('media.controls')}
        style={StyleSheet.absoluteFill}
        onPress={() => setHidden(isShown)}
      />
      <Animated.View
        pointerEvents={isShown ? 'box-none' : 'none'}
        aria-hidden={!isShown}
        style={[styles.controls, { opacity }]}
      >
        <View style={styles.toolbar}>
          <View>{toolbar}</View>
          <VolumeControl player={player} />
        </View>
        <View style={styles.main}>
          {isLoaded ? (
            <ControlButton
              label={main.label}
              glyph={{ type: 'MaterialIcons', name: main.name }}
              size={48}
              onPress={main.onPress}
            />
          ) : (
            <Loading color={LightTheme.colors.white} />
          )}
        </View>
        <ProgressBar player={player} />
      </Animated.View>
    </View>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  controls: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    paddingHorizontal: scaled(space[3]),
    paddingVertical: scaled(space[2]),
  },
  toolbar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  main: { alignItems: 'center' },
});
