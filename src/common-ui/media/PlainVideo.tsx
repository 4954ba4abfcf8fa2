import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoView } from '@/platform/video';
import { LightTheme } from '../theme';
import { Loading } from '../loading/Loading';
import { usePlayback, type VideoHandle, type VideoSource } from './usePlayback';

type PlainVideoProps = {
  ref?: Ref<VideoHandle>;
  source: VideoSource;
  isVisible: boolean;
  hasControls: boolean;
  onError: (message?: string) => void;
  testID: string;
};

/** A video with the device's own controls, or with none. */
export default function PlainVideo({ hasControls, testID, ...playback }: PlainVideoProps) {
  const { player, isLoaded } = usePlayback(playback);
  return (
    <>
      <VideoView
        player={player}
        nativeControls={hasControls}
        contentFit="contain"
        fullscreenOptions={{ enable: true }}
        style={styles.video}
        testID={`${testID}_video_ios`}
      />
      {!isLoaded && (
        <View style={StyleSheet.absoluteFill} testID={`${testID}_overlay`}>
          <Loading absolute color={LightTheme.colors.white} testID={`${testID}_overlay_loading`} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%' },
});
