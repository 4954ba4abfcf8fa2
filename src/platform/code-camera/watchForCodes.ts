import type { Unsubscribe } from '../observable';
import { simulated } from '../simulation';
import type { CodeCameraProps } from './types';

type Watch = Pick<CodeCameraProps, 'kinds' | 'onCodes' | 'onReady' | 'onError'>;

const betweenLooks = 100;

async function openCamera(): Promise<MediaStream> {
  const { camera, permissions } = simulated.get();
  if (camera === 'none') throw new Error('There is no camera.');
  if (camera && (permissions?.camera ?? 'granted') !== 'granted')
    throw new Error('The camera may not be used.');
  if (camera) return (await import('./heldPicture')).filmPicture(camera.picture);
  const video = { facingMode: 'environment', frameRate: 60, width: 1280, height: 720 };
  return navigator.mediaDevices.getUserMedia({ video });
}

async function loadDecoder() {
  const decoder = await import('./decoder');
  await decoder.startDecoder();
  return decoder;
}

/** Shows what the camera sees in a video element, and looks for codes in it. */
export function watchForCodes(video: HTMLVideoElement, latest: () => Watch): Unsubscribe {
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  let isStopped = false;
  let film: MediaStream | undefined;

  const release = () => film?.getTracks().forEach((track) => track.stop());
  function stop() {
    isStopped = true;
    // The last picture stays.
    video.pause();
    release();
  }

  async function show() {
    film = await openCamera();
    if (isStopped) return release();
    video.srcObject = film;
    await video.play();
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
