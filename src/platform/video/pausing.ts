import { useEffect } from 'react';
import { useVideoPlayer as usePlayer, type VideoPlayer } from 'expo-video';
import { soundOutput } from '@/platform/sound-output';

/** A player that pauses before the whole room hears it. */
export function useVideoPlayer(source: { uri: string }): VideoPlayer {
  const player = usePlayer(source);
  useEffect(() => soundOutput.onLoud(() => player.pause()), [player]);
  return player;
}
