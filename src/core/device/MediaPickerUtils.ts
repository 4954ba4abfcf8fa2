import { fileSize } from '@/platform/files';
import { keyboard } from '@/platform/keyboard';
import {
  media,
  type CompressedFile,
  type MediaAsset,
  type Picked,
  type PickOptions,
} from '@/platform/media';
import { permissions } from '@/platform/permissions';
import { translate } from '../texts';
import { leadToSettings } from './askOnce';

type Options = Partial<Omit<PickOptions, 'videoQuality'>>;

const megabyte = 1024 * 1024;

function videoQuality(quality: number): PickOptions['videoQuality'] {
  if (quality > 1 || quality <= 1 / 3) return 'low';
  return quality > 2 / 3 ? 'high' : 'medium';
}

const pickOptions = (options: Options): PickOptions => ({
  mediaType: options.mediaType ?? 'mixed',
  maxWidth: options.maxWidth ?? 0,
  maxHeight: options.maxHeight ?? 0,
  quality: options.quality ?? 1,
  formatAsMp4: options.formatAsMp4 ?? true,
  videoQuality: videoQuality(options.quality ?? 1),
});

const replaceFile = async (asset: MediaAsset, file: CompressedFile): Promise<MediaAsset> => ({
  ...asset,
  ...file,
  fileSize: await fileSize(file.uri),
});

export const MediaPickerUtils = {
  launchLibrary(options: Options = {}): Promise<Picked> {
    keyboard.dismiss();
    const { selectionLimit } = options;
    return media.pickFromLibrary({ ...pickOptions(options), selectionLimit });
  },

  async launchCamera(options: Options = {}): Promise<Picked> {
    keyboard.dismiss();
    if ((await permissions.request('camera')) !== 'granted')
      throw new Error('Have no permission to request camera');
    const picked = await media.pickFromCamera(pickOptions(options));
    if (picked.isStorageRefused)
      leadToSettings('camera', {
        title: translate('storageDenied'),
        message: translate('storageNeeded'),
      });
    return picked;
  },

  compressVideo: async (asset: MediaAsset, megabytes = 5): Promise<MediaAsset> =>
    replaceFile(
      asset,
      await media.compressVideo(asset.uri ?? '', { maxSize: megabytes * megabyte }),
    ),

  compressImage: async (asset: MediaAsset): Promise<MediaAsset> =>
    replaceFile(asset, await media.compressImage(asset.uri ?? '')),

  /** Whether the file is known to be small enough. */
  validateMediaSize: ({ fileSize: size }: Pick<MediaAsset, 'fileSize'>, megabytes: number) =>
    !!size && size <= megabytes * megabyte,
};
