import { picker } from './picker';
import type { MediaFacility } from './types';

export type { CompressedFile, MediaAsset, MediaFacility, Picked, PickOptions } from './types';

const longestSide = 1280;

const compressImage: MediaFacility['compressImage'] = async (uri, box = {}) => {
  const { maxWidth = longestSide, maxHeight = longestSide } = box;
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const ground = canvas.getContext('2d');
  if (ground) {
    // A JPEG would make black what is transparent.
    ground.fillStyle = 'white';
    ground.fillRect(0, 0, canvas.width, canvas.height);
    ground.drawImage(picture, 0, 0, canvas.width, canvas.height);
  }
  const type = 'image/jpeg';
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.8));
  if (!file) throw new Error('The picture could not be compressed.');
  return { uri: URL.createObjectURL(file), type };
};

async function stillOf(address: string): Promise<string> {
  const video = document.createElement('video');
  Object.assign(video, { muted: true, crossOrigin: 'anonymous', preload: 'auto', src: address });
  await new Promise((resolve, reject) => {
    video.onloadeddata = resolve;
    video.onerror = () => reject(new Error('The video can’t be read.'));
  });
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [video.videoWidth, video.videoHeight];
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return canvas.toDataURL('image/jpeg', 0.8);
}

export const media: MediaFacility = {
  ...picker(compressImage),
  compressImage,
  // A browser has no compressor for videos: the file stays as it is.
  compressVideo: async (uri) => ({ uri, type: (await (await fetch(uri)).blob()).type }),
  stillOf,
};
