import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useSyncExternalStore,
  type CSSProperties,
} from 'react';
import { View } from 'react-native';
import { playCamera } from '../computer-camera/playCamera';
import { simulated } from '../simulation';
import {
  jpegQuality,
  type Cut,
  type DocumentCameraProps,
  type DocumentPictures,
  type Photo,
} from './types';

export type { Cut, DocumentCameraHandle, Photo } from './types';

const size = { long: 1920, short: 1080 };

/** Draws a part of a picture into a picture of its own. */
async function draw(source: CanvasImageSource, { x, y, width, height }: Cut, scale: number) {
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(source, x, y, width, height, 0, 0, canvas.width, canvas.height);
  const picture = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', jpegQuality),
  );
  if (!picture) throw new Error('The picture could not be drawn.');
  return URL.createObjectURL(picture);
}

async function photograph(video: HTMLVideoElement): Promise<Photo> {
  const { videoWidth: width, videoHeight: height } = video;
  return { address: await draw(video, { x: 0, y: 0, width, height }, 1), width, height };
}

/** Shows what the computer's camera sees, and photographs it. */
export function DocumentCamera({ ref, isActive, style, onReady, onError }: DocumentCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({ takePhoto: () => photograph(video.current!) }));
  // Another picture held in front of the camera, or its absence, counts at once.
  const simulatedCamera = useSyncExternalStore(simulated.subscribe, () => simulated.get().camera);

  const tellReady = useEffectEvent(() => onReady?.());
  const tellError = useEffectEvent((error: Error) => onError?.(error));
  useEffect(() => {
    if (!isActive) return undefined;
    let isStopped = false;
    const camera = playCamera(video.current!, size);
    camera.isPlaying.then(
      () => isStopped || tellReady(),
      (error: Error) => isStopped || tellError(error),
    );
    return () => {
      isStopped = true;
      camera.stop();
    };
  }, [isActive, simulatedCamera]);

  return (
    <View style={style}>
      <video ref={video} muted playsInline aria-hidden style={whole} />
    </View>
  );
}

const whole: CSSProperties = { width: '100%', height: '100%', objectFit: 'cover' };

const kept = new Set<string>();

async function remove(address: string) {
  kept.delete(address);
  URL.revokeObjectURL(address);
}

/** They live in the tab's memory. */
export const documentPictures: DocumentPictures = {
  canPick: true,
  hasFlash: false,
  async pick() {
    const { launchImageLibraryAsync } = await import('expo-image-picker');
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
    const [picked] = assets ?? [];
    return picked && { address: picked.uri, width: picked.width, height: picked.height };
  },
  async keep({ address }, { cut, longestSide }) {
    try {
      const photo = Object.assign(new Image(), { src: address });
      await photo.decode();
      const { naturalWidth: width, naturalHeight: height } = photo;
      const part = cut ?? { x: 0, y: 0, width, height };
      const scale = Math.min(1, longestSide / Math.max(part.width, part.height));
      const picture = await draw(photo, part, scale);
      kept.add(picture);
      return picture;
    } finally {
      URL.revokeObjectURL(address);
    }
  },
  remove,
  removeAll: async () => void (await Promise.all([...kept].map(remove))),
};
