import { File, Paths } from 'expo-file-system';
import { os } from '@/platform/os';
import { audioWith } from './library';

export type { AudioFacility, Progress, Recording, Sound } from './types';

export const audio = audioWith({
  /** An iPhone's recorder is made for its format at once. Each system takes its own options beside the common ones. */
  recorder: ({ AudioModule }, format) =>
    new AudioModule.AudioRecorder({ ...format, ...format[os()] }),
  /** There is one recording at a time, in the application's own folder. */
  async keep(recorded) {
    const place = new File(Paths.document, 'norvane_audio_record.aac');
    if (place.exists) place.delete();
    await new File(recorded).move(place);
    return place.uri;
  },
});
