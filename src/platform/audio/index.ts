import { File, Paths } from 'expo-file-system';
import { audioWith } from './library';

export type { AudioFacility, Progress, Recording, Sound } from './types';

export const audio = audioWith({
  recorder: ({ AudioModule }) => new AudioModule.AudioRecorder({}),
  /** There is one recording at a time, in the application's own folder. */
  async keep(recorded) {
    const place = new File(Paths.document, 'norvane_audio_record.aac');
    if (place.exists) place.delete();
    await new File(recorded).move(place);
    return place.uri;
  },
});
