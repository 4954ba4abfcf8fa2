import { File, Paths } from 'expo-file-system';
import { openFile } from '@/platform/files';
import { os } from '@/platform/os';
import { audioWith } from './library';

export type { AudioFacility, Progress, Recording, Sound } from './types';

export const audio = audioWith({
  /** An iPhone's recorder is made for its format at once. Each system takes its own options beside the common ones. */
  recorder: ({ AudioModule }, format) =>
    new AudioModule.AudioRecorder({ ...format, ...format[os()] }),
  /** Without a file of its own there is one recording at a time, in the application's folder. */
  async keep(recorded, place) {
    const file = place ? openFile(place) : new File(Paths.document, 'norvane_audio_record.aac');
    if (file.exists) file.delete();
    await new File(recorded).move(file);
    return file.uri;
  },
});
