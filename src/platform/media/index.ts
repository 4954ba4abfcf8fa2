import { File, Paths } from 'expo-file-system';
import { createVideoThumbnail, getVideoMetaData, Image, Video } from 'react-native-compressor';
import { os } from '../os';
import { picker } from './picker';
import type { MediaFacility } from './types';

export type { CompressedFile, MediaAsset, MediaFacility, Picked, PickOptions } from './types';

const longestSide = 1280;

/** Bits for each second; more makes no better picture on a phone. */
const bestBitrate = 4_000_000;
const leastBitrate = 100_000;
/** An iPhone's sound is made as small as this. Android leaves it as it was recorded. */
const sound = () => (os() === 'ios' ? 128_000 : 256_000);

/** Draws the photo anew, upright: its file also tells where it was taken, and that goes to nobody. */
const compressImage: MediaFacility['compressImage'] = async (uri, box = {}) => {
  const { maxWidth = longestSide, maxHeight = longestSide } = box;
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  // A JPEG would make black what is transparent.
  const isDrawn = /\.(png|webp|gif)$/i.test(uri);
  const output = isDrawn ? 'png' : 'jpg';
  // A photo that is large enough would take all of an Android phone's memory.
  const source = os() === 'android' ? await Image.compress(uri, { output }) : uri;
  const work = ImageManipulator.manipulate(source);
  const whole = await work.renderAsync();
  const scale = Math.min(1, maxWidth / whole.width, maxHeight / whole.height);
  const small = await work.resize({ width: Math.round(whole.width * scale) }).renderAsync();
  const format = isDrawn ? SaveFormat.PNG : SaveFormat.JPEG;
  const saved = await small.saveAsync({ compress: 0.8, format });
  for (const held of [work, whole, small]) held.release();
  // It may have to wait until it is sent, and what lies there is cleared away at the next start.
  const file = new File(saved.uri);
  await file.move(Paths.cache);
  return { uri: file.uri, type: isDrawn ? 'image/png' : 'image/jpeg' };
};

export const media: MediaFacility = {
  ...picker(compressImage),
  compressImage,
  async compressVideo(uri, { maxSize }) {
    const { duration } = await getVideoMetaData(uri);
    const fitting = (maxSize * 8 * 0.9) / Math.max(Number(duration), 1) - sound();
    const compressed = await Video.compress(uri, {
      compressionMethod: 'manual',
      bitrate: Math.round(Math.min(Math.max(fitting, leastBitrate), bestBitrate)),
      maxSize: longestSide,
      minimumFileSizeForCompress: 0,
    });
    return { uri: compressed, type: 'video/mp4' };
  },
  stillOf: async (video) => (await createVideoThumbnail(video)).path,
};
