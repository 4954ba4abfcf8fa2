import type { AudioRecorder } from 'expo-audio';
import { audioWith } from './library';

export type { AudioFacility, Progress, Recording, Sound } from './types';

export const audio = audioWith({
  recorder: ({ AudioModule }, format) =>
    new AudioModule.AudioRecorderWeb(format) as unknown as AudioRecorder,
  /** A page has it for as long as it is open. */
  keep: async (recorded) => recorded,
});
