import Slider from '@react-native-community/slider';
import { useEvent } from 'expo';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import type { VideoPlayer } from '@/platform/video';
import { LightTheme } from '../theme';
import { ControlButton } from './ControlButton';
import { translate } from './texts';

function volumeGlyph(volume: number, isMuted: boolean) {
  if (isMuted) return 'volume-mute-outline';
  if (volume === 0) return 'volume-off-outline';
  if (volume < 0.4) return 'volume-low-outline';
  return volume < 1 ? 'volume-medium-outline' : 'volume-high-outline';
}

function setMuted(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}
function setVolume(player: VideoPlayer, volume: number) {
  player.volume = volume;
}

/** How loud a video is. To touch the slider turns the sound on. */
export function VolumeControl({ player }: { player: VideoPlayer }) {
  const { volume } = useEvent(player, 'volumeChange', { volume: player.volume });
  const { muted } = useEvent(player, 'mutedChange', { muted: player.muted });
  return (
    <View style={styles.row}>
      <Slider
        aria-label={translate('media.volume')}
        value={muted ? 0 : volume}
        step={0.1}
        minimumTrackTintColor={colors.white}
        maximumTrackTintColor={colors.white38}
        thumbTintColor={colors.white}
        onSlidingStart={() => setMuted(player, false)}
        onValueChange={(value) => setVolume(player, value)}
        style={styles.slider}
      />
      <ControlButton
        label={translate(muted ? 'media.unmute' : 'media.mute')}
        glyph={{ type: 'Ionicons', name: volumeGlyph(volume, muted) }}
        onPress={() => setMuted(player, !muted)}
      />
    </View>
  );
}

const { colors } = LightTheme;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  slider: { width: scaledSize.deviceWidth / 3, height: 30 },
});
