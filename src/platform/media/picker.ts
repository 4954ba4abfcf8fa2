import type {
  ImagePickerAsset,
  ImagePickerOptions,
  ImagePickerResult,
  MediaType,
} from 'expo-image-picker';
import { fileSize } from '@/platform/files';
import type { MediaAsset, MediaFacility, Picked, PickOptions } from './types';

// Few members ever pick a file: the picker is loaded when one does.
const load = () => import('expo-image-picker');

const kinds: Record<PickOptions['mediaType'], MediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
};

const presets = { low: 'LowQuality', medium: 'MediumQuality', high: 'HighestQuality' } as const;

const pickerOptions = (
  options: PickOptions,
  { VideoExportPreset }: Awaited<ReturnType<typeof load>>,
): ImagePickerOptions => ({
  mediaTypes: kinds[options.mediaType],
  quality: options.quality,
  videoExportPreset:
    VideoExportPreset[options.formatAsMp4 ? presets[options.videoQuality] : 'Passthrough'],
});

const asset = (picked: ImagePickerAsset): MediaAsset => ({
  uri: picked.uri,
  type: picked.mimeType ?? (picked.type === 'video' ? 'video/mp4' : 'image/jpeg'),
  fileName: picked.fileName ?? undefined,
  fileSize: picked.fileSize,
});

const isRefusal = (error: unknown) =>
  (error as { code?: unknown }).code === 'ERR_USER_REJECTED_PERMISSIONS';

type Shrink = MediaFacility['compressImage'];

async function answer(
  result: ImagePickerResult,
  { maxWidth, maxHeight }: PickOptions,
  shrink: Shrink,
): Promise<Picked> {
  if (result.canceled) return {};
  const assets = result.assets.map(asset);
  if (!maxWidth && !maxHeight) return { assets };
  const box = { maxWidth: maxWidth || undefined, maxHeight: maxHeight || undefined };
  const fit = async (one: MediaAsset): Promise<MediaAsset> => {
    if (!one.type.startsWith('image')) return one;
    const smaller = await shrink(one.uri, box);
    return { ...one, ...smaller, fileSize: await fileSize(smaller.uri) };
  };
  return { assets: await Promise.all(assets.map(fit)) };
}

/** The system's own picker and camera. Pictures larger than asked for are made smaller. */
export const picker = (
  shrink: Shrink,
): Pick<MediaFacility, 'pickFromCamera' | 'pickFromLibrary'> => ({
  async pickFromLibrary(options) {
    const { selectionLimit } = options;
    const system = await load();
    const result = await system.launchImageLibraryAsync({
      ...pickerOptions(options, system),
      selectionLimit,
      allowsMultipleSelection: selectionLimit !== undefined && selectionLimit !== 1,
    });
    return answer(result, options, shrink);
  },
  async pickFromCamera(options) {
    const system = await load();
    try {
      const result = await system.launchCameraAsync(pickerOptions(options, system));
      return await answer(result, options, shrink);
    } catch (error) {
      if (isRefusal(error)) return { isStorageRefused: true };
      throw error;
    }
  },
});
