import { createVideoThumbnail, getVideoMetaData, Image, Video } from 'react-native-compressor';
import { picker } from './picker';
import type { MediaFacility } from './types';

export type { CompressedFile, MediaAsset, MediaFacility, Picked, PickOptions } from './types';

/** Bits for each second; more makes no better picture on a phone. */
const bestBitrate = 4_000_000;
const longestSide = 1280;

const compressImage: MediaFacility['compressImage'] = async (uri, box) => ({
  uri: await Image.compress(uri, { output: 'jpg', ...box }),
  type: 'image/jpeg',
});

export const media: MediaFacility = {
  ...picker(compressImage),
  compressImage,
  async compressVideo(uri, { maxSize }) {
    const { duration } = await getVideoMetaData(uri);
    // A tenth is left for the sound.
    const fitting = (maxSize * 8 * 0.9) / Math.max(Number(duration), 1);
    const compressed = await Video.compress(uri, {
      compressionMethod: 'manual',
      bitrate: Math.round(Math.min(fitting, bestBitrate)),
      maxSize: longestSide,
      minimumFileSizeForCompress: 0,
    });
    return { uri: compressed, type: 'video/mp4' };
  },
  stillOf: async (video) => (await createVideoThumbnail(video)).path,
};
