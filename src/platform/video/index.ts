export { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';

/** What a member can be told of a video that won't play. */
export const wordsFor = (error?: { message: string }) => error?.message;
