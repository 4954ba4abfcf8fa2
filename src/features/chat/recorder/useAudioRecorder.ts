import { logger, useStateThread } from '@/core';
import { clock } from '@/common-ui';
import { audio, type Recording, type Sound } from '@/platform/audio';
import { permissions } from '@/platform/permissions';

/** How far recording and playing are. All times are in seconds. */
export const initAudioRecorderState = () => ({
  currentDurationSec: 0,
  currentPositionSec: 0,
  recordSecs: 0,
  isRecording: false,
  isPlaying: false,
  /** Where the recording is, once there is one. */
  filePath: undefined as string | undefined,
  playTimeString: undefined as string | undefined,
  durationString: undefined as string | undefined,
});
type RecorderState = ReturnType<typeof initAudioRecorderState>;

/** There is one recorder: whoever uses it shares its state and its file. */
const running: { recording?: Recording; sound?: Sound } = {};

function end<Part extends keyof typeof running>(part: Part): (typeof running)[Part] {
  const ended = running[part];
  delete running[part];
  return ended;
}

function endBoth() {
  void end('recording')
    ?.stop()
    .catch(() => undefined);
  end('sound')?.close();
}

/** Records the member's voice, and plays it back. A given file takes the place of the one that all share. */
export function useAudioRecorder(filePath?: string) {
  const { state, getState, setState } = useStateThread<RecorderState | undefined>({
    threadId: 'chat/audioRecorderState',
  });

  function change(changes: Partial<RecorderState>) {
    const now = getState();
    if (now) setState({ ...now, ...changes });
    // The state went with the member: nobody is heard any longer.
    else endBoth();
  }
  function isReady() {
    if (!getState()) logger.warn('PLEASE INIT AUDIO RECORD STATE');
    return !!getState();
  }

  async function onStopRecord(): Promise<string | undefined> {
    if (!isReady()) return void endBoth();
    const recording = end('recording');
    if (!recording) {
      change({ isRecording: false });
      return undefined;
    }
    try {
      const recorded = await recording.stop();
      change({ isRecording: false, ...(!filePath && { filePath: recorded }) });
      return recorded;
    } catch (error) {
      change({ isRecording: false });
      logger.warn('Recording stop error:', (error as Error).message);
      return undefined;
    }
  }

  function onStopPlay() {
    if (!isReady()) return endBoth();
    end('sound')?.close();
    change({ isPlaying: false, playTimeString: undefined, durationString: undefined });
  }

  return {
    state,
    initState: () => setState(getState() ?? initAudioRecorderState()),
    clearState() {
      endBoth();
      setState(undefined);
    },
    async onStartRecord() {
      if (!isReady() || getState()?.isRecording) return;
      if ((await permissions.request('microphone')) !== 'granted')
        return logger.warn('All required permissions not granted');
      change({ isRecording: true, recordSecs: 0 });
      try {
        const recording = await audio.record((recordSecs) => change({ recordSecs }), filePath);
        // Whoever has stopped it before it began must not leave the microphone on.
        if (getState()?.isRecording && !running.recording) Object.assign(running, { recording });
        else await recording.stop();
      } catch (error) {
        change({ isRecording: false });
        logger.warn('Recording start error:', (error as Error).message);
      }
    },
    onStopRecord,
    async onStartPlay() {
      const address = filePath ?? getState()?.filePath;
      if (!isReady() || !address) return;
      onStopPlay();
      const sound = await audio.open(address, ({ position, length, isPlaying }) =>
        change({
          currentPositionSec: position,
          currentDurationSec: length,
          playTimeString: clock(position),
          durationString: clock(length),
          isPlaying,
        }),
      );
      if (!getState()) return sound.close();
      end('sound')?.close();
      Object.assign(running, { sound });
      change({ isPlaying: true });
      sound.play();
    },
    onStopPlay,
  };
}
