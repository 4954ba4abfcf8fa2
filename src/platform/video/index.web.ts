import type { ComponentType, Ref } from 'react';
import { VideoView as BrowserView, type VideoPlayer, type VideoViewProps } from 'expo-video';

export type { VideoPlayer } from 'expo-video';
export { useVideoPlayer } from './pausing';

export type VideoFrame = Record<'enterFullscreen' | 'exitFullscreen', () => Promise<void>>;

/** A browser's own words are for developers. */
export const wordsFor = (_error?: { message: string }): string | undefined => undefined;

// The library types its browser form by the inside of a player, which nobody else needs to know.
export const VideoView = BrowserView as unknown as ComponentType<
  VideoViewProps & { player: VideoPlayer; ref?: Ref<VideoFrame> }
>;
