import { playCamera } from '../computer-camera/playCamera';
import type { Unsubscribe } from '../observable';
import type { CodeCameraProps } from './types';

type Watch = Pick<CodeCameraProps, 'kinds' | 'onCodes' | 'onReady' | 'onError'>;

const betweenLooks = 100;
const size = { long: 1280, short: 720 };

async function loadDecoder() {
  const decoder = await import('./decoder');
  await decoder.startDecoder();
  return decoder;
}

/** Shows what the camera sees in a video element, and looks for codes in it. */
export function watchForCodes(video: HTMLVideoElement, latest: () => Watch): Unsubscribe {
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  const camera = playCamera(video, size);
  let isStopped = false;

  function stop() {
    isStopped = true;
    camera.stop();
  }

  async function show() {
    await camera.isPlaying;
    if (!isStopped) latest().onReady?.();
  }

  function look() {
    const { videoWidth, videoHeight } = video;
    Object.assign(canvas, { width: videoWidth, height: videoHeight });
    context.drawImage(video, 0, 0);
    return context.getImageData(0, 0, videoWidth, videoHeight);
  }

  async function watch() {
    const [{ readCodes }] = await Promise.all([loadDecoder(), show()]);
    while (!isStopped) {
      const codes = await readCodes(look(), latest().kinds);
      if (codes.length && !isStopped) latest().onCodes(codes);
      await new Promise((resolve) => setTimeout(resolve, betweenLooks));
    }
  }

  watch().catch((error) => {
    if (isStopped) return;
    stop();
    latest().onError?.(error);
  });
  return stop;
}
