import type { VideoView } from 'expo-video';

export { VideoView, type VideoPlayer } from 'expo-video';
export { useVideoPlayer } from './pausing';

/** The device's own player can take over from it, and fills the screen then. */
export type VideoFrame = VideoView;

/** What a member can be told of a video that won't play. */
export const wordsFor = (error?: { message: string }) => error?.message;
