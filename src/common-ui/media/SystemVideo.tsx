import { useEventListener } from 'expo';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type VideoFrame, VideoView } from '@/platform/video';
import { useInsets } from '../helpers/insets';
import { useFullScreen } from '../hooks/useFullScreen';
import { Loading } from '../loading/Loading';
import { LightTheme } from '../theme';
import { ControlButton } from './ControlButton';
import { showFailure } from './showFailure';
import { translate } from './texts';
import { usePlayback, type VideoSource } from './usePlayback';

type SystemVideoProps = {
  source: VideoSource;
  /** It has been seen, or the member has closed it. */
  onClose: () => void;
};

/** A video in the player that the phone itself fills its screen with. */
export function SystemVideo({ source, onClose }: SystemVideoProps) {
  const frame = useRef<VideoFrame>(null);
  const insets = useInsets();
  const { player, isLoaded } = usePlayback({ source, isVisible: true, onError: showFailure });
  useFullScreen({ isVideo: true });
  useEffect(() => {
    // Where the phone refuses, it plays right here.
    if (isLoaded) frame.current?.enterFullscreen().catch(() => undefined);
  }, [isLoaded]);
  useEventListener(player, 'playToEnd', () => {
    frame.current?.exitFullscreen().catch(() => undefined);
  });
  return (
    <View style={styles.screen}>
      <VideoView
        ref={frame}
        player={player}
        nativeControls
        contentFit="contain"
        onFullscreenExit={onClose}
        style={styles.video}
      />
      {!isLoaded && <Loading absolute color={LightTheme.colors.white} />}
      <View style={[styles.toolbar, insets]}>
        <ControlButton
          label={translate('close')}
          glyph={{ type: 'AntDesign', name: 'close' }}
          onPress={onClose}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: LightTheme.colors.black },
  video: { position: 'absolute', width: '100%', height: '100%' },
  toolbar: { alignItems: 'flex-start' },
});
