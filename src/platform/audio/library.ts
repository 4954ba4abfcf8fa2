import type { AudioMode, AudioRecorder, AudioStatus, RecordingOptions } from 'expo-audio';
import { soundOutput } from '@/platform/sound-output';
import type { AudioFacility } from './types';

// Few members ever hear one: the library is loaded with the first sound.
const load = () => import('expo-audio');
type Library = Awaited<ReturnType<typeof load>>;

const untilTold = 250;

const progressOf = (status: AudioStatus) => ({
  position: status.currentTime,
  length: Number.isFinite(status.duration) ? status.duration : 0,
  isPlaying: status.playing,
  hasEnded: status.didJustFinish,
  hasFailed: !!status.error,
});

/** Whoever presses "Play" wants to hear it, also on a phone that is set to ring silently. */
const modeFor = (allowsRecording: boolean): AudioMode => ({
  allowsRecording,
  playsInSilentMode: true,
  interruptionMode: 'doNotMix',
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
});

const formatOf = ({ AudioQuality, IOSOutputFormat }: Library): RecordingOptions => ({
  extension: '.aac',
  sampleRate: 44_100,
  numberOfChannels: 2,
  bitRate: 128_000,
  directory: 'document',
  android: { audioEncoder: 'aac', audioSource: 'mic', outputFormat: 'aac_adts' },
  ios: { audioQuality: AudioQuality.HIGH, outputFormat: IOSOutputFormat.MPEG4AAC },
  web: {},
});

type Parts = {
  recorder: (library: Library, format: RecordingOptions) => AudioRecorder;
  /** Gives a recording its place. */
  keep: (recorded: string, place?: string) => Promise<string>;
};

/** Plays and records. */
export const audioWith = ({ recorder: make, keep }: Parts): AudioFacility => ({
  async open(address, tell) {
    const { createAudioPlayer, setAudioModeAsync } = await load();
    await setAudioModeAsync(modeFor(false));
    const player = createAudioPlayer({ uri: address }, { updateInterval: untilTold });
    let hasEnded = false;
    const listening = player.addListener('playbackStatusUpdate', (status) => {
      hasEnded ||= status.didJustFinish;
      tell(progressOf(status));
    });
    const stopListening = soundOutput.onLoud(() => player.pause());
    return {
      play() {
        if (hasEnded) void player.seekTo(0);
        hasEnded = false;
        player.play();
      },
      pause: () => player.pause(),
      close() {
        stopListening();
        listening.remove();
        // A phone's player that is only removed plays on, and nobody can reach it any more.
        player.pause();
        player.remove();
        player.release();
      },
    };
  },

  async record(tell, place) {
    const library = await load();
    await library.setAudioModeAsync(modeFor(true));
    const format = formatOf(library);
    const recorder = make(library, format);
    await recorder.prepareToRecordAsync(format);
    recorder.record();
    const timer = setInterval(() => tell(recorder.getStatus().durationMillis / 1_000), untilTold);
    return {
      async stop() {
        clearInterval(timer);
        await recorder.stop();
        const { uri } = recorder;
        recorder.release();
        if (!uri) throw new Error('Nothing was recorded.');
        return keep(uri, place);
      },
    };
  },
});
