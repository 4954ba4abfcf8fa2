import Slider from '@react-native-community/slider';
import { useEvent } from 'expo';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import type { VideoPlayer } from '@/platform/video';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { clock } from './clock';
import { seek } from './usePlayback';
import { translate } from './texts';

/** How far a video is. It is drawn anew by itself, several times a second. */
export function ProgressBar({ player }: { player: VideoPlayer }) {
  const { currentTime } = useEvent(player, 'timeUpdate', {
    currentTime: player.currentTime,
    currentLiveTimestamp: null,
    currentOffsetFromLive: null,
    bufferedPosition: 0,
  });
  const [dragged, setDragged] = useState<{ to: number; wasPlaying: boolean }>();
  const position = dragged?.to ?? currentTime;
  const duration = Number.isFinite(player.duration) ? player.duration : 0;

  return (
    <View style={styles.row}>
      <Text variants="caption" color={colors.white}>
        {clock(position)}
      </Text>
      <Slider
        aria-label={translate('media.position')}
        value={position}
        maximumValue={duration || 1}
        minimumTrackTintColor={colors.white}
        maximumTrackTintColor={colors.white38}
        thumbTintColor={colors.primary}
        onSlidingStart={(to) => {
          setDragged({ to, wasPlaying: player.playing });
          player.pause();
        }}
        onValueChange={(to) => setDragged((now) => now && { ...now, to })}
        onSlidingComplete={(to) => {
          seek(player, to);
          if (dragged?.wasPlaying) player.play();
          setDragged(undefined);
        }}
        style={styles.slider}
      />
      <Text variants="caption" color={colors.white}>
        {clock(duration)}
      </Text>
    </View>
  );
}

const { colors, space } = LightTheme;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  slider: { flex: 1, height: 30 },
});
