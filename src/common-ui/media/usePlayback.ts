import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, wordsFor } from '@/platform/video';
import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';

export type VideoSource = { uri: string };

/** What the screen around a video can do with it. */
export type VideoHandle = { resume(): void; pause(): void };

type Playback = {
  ref?: Ref<VideoHandle>;
  source: VideoSource;
  /** Out of view it pauses, back in view it goes on. */
  isVisible: boolean;
  /** In seconds. */
  startAt?: number;
  onError: (message?: string) => void;
};

const hasEnded = (player: VideoPlayer) =>
  player.duration > 0 && player.currentTime >= player.duration - 0.1;

function play(player: VideoPlayer) {
  if (hasEnded(player)) player.replay();
  else player.play();
}

export function seek(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}

/** Plays a video as soon as it is loaded. */
export function usePlayback({ ref, source, isVisible, startAt = 0, onError }: Playback) {
  const player = useVideoPlayer(source);
  const [isLoaded, setLoaded] = useState(false);
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError(wordsFor(error));
  });
  // A phone may have loaded what lies on it before anybody listens.
  const isReady = useSyncExternalStore(
    (listener) => {
      // A browser's player tells of its status before it has it.
      const tell = () => queueMicrotask(listener);
      const subscription = player.addListener('statusChange', tell);
      return () => subscription.remove();
    },
    () => player.status === 'readyToPlay',
  );
  if (isReady && !isLoaded) setLoaded(true);

  const start = useEffectEvent(() => {
    if (startAt) seek(player, startAt);
  });
  useEffect(() => {
    if (isLoaded) start();
  }, [isLoaded]);
  // What the member has paused stays so.
  const goesOn = useRef(true);
  useEffect(() => {
    if (!isLoaded) return;
    if (!isVisible) {
      goesOn.current = player.playing || !player.currentTime;
      player.pause();
    } else if (goesOn.current) play(player);
  }, [isLoaded, isVisible, player]);

  useImperativeHandle(ref, () => ({ resume: () => play(player), pause: () => player.pause() }), [
    player,
  ]);
  return { player, isLoaded };
}
