import { simulated } from '../simulation';

/** In pixels; the longer side first, as a computer's camera lies. */
type Size = { long: number; short: number };

async function openCamera({ long, short }: Size): Promise<MediaStream> {
  const { camera, permissions } = simulated.get();
  if (camera === 'none') throw new Error('There is no camera.');
  if (camera && (permissions?.camera ?? 'granted') !== 'granted')
    throw new Error('The camera may not be used.');
  // As upright as a phone is held.
  if (camera)
    return (await import('./heldPicture')).filmPicture(camera.picture, {
      width: short,
      height: long,
    });
  const video = { facingMode: 'environment', frameRate: 60, width: long, height: short };
  return navigator.mediaDevices.getUserMedia({ video });
}

/** Shows in a video element what the computer's camera sees, until it is stopped. */
export function playCamera(video: HTMLVideoElement, size: Size) {
  let isStopped = false;
  let film: MediaStream | undefined;
  const release = () => film?.getTracks().forEach((track) => track.stop());

  async function play() {
    film = await openCamera(size);
    if (isStopped) return release();
    video.srcObject = film;
    await video.play();
  }
  return {
    isPlaying: play(),
    stop() {
      isStopped = true;
      // The last picture stays.
      video.pause();
      release();
    },
  };
}
