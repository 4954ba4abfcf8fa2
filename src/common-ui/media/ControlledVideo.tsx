import { useEffect, type ReactNode, type Ref } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { VideoView, type VideoPlayer } from '@/platform/video';
import { showFailure } from './showFailure';
import { usePlayback, type VideoHandle, type VideoSource } from './usePlayback';
import { VideoControls } from './VideoControls';

type ControlledVideoProps = {
  ref?: Ref<VideoHandle>;
  source: VideoSource;
  isVisible?: boolean;
  /** In seconds. */
  startAt?: number;
  /** It can't be played: says so unless given. */
  onError?: (message?: string) => void;
  fit?: 'contain' | 'cover';
  /** What stands at the top left. */
  toolbar?: (player: VideoPlayer) => ReactNode;
  controlsStyle?: StyleProp<ViewStyle>;
};

function refreshOften(player: VideoPlayer) {
  player.timeUpdateEventInterval = 0.25;
}

/** A video under the application's own controls. */
export function ControlledVideo({
  ref,
  source,
  isVisible = true,
  startAt,
  onError = showFailure,
  fit = 'contain',
  toolbar,
  controlsStyle,
}: ControlledVideoProps) {
  const { player, isLoaded } = usePlayback({
    ref,
    source,
    isVisible,
    startAt,
    onError,
  });
  useEffect(() => refreshOften(player), [player]);
  return (
    <>
      <VideoView player={player} nativeControls={false} contentFit={fit} style={styles.video} />
      <VideoControls
        player={player}
        isLoaded={isLoaded}
        toolbar={toolbar?.(player)}
        style={controlsStyle}
      />
    </>
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%' },
});
