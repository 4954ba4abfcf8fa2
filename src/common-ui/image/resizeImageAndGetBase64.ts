import { logger } from '@/core';
import { readAsBase64 } from '@/platform/files';
import { media, type MediaAsset } from '@/platform/media';

type Exif = { ImageWidth?: number; ImageHeight?: number };

/**
 * A picked photo as the server takes it, upright; null when it can't be read. The camera's own width and
 * height are those of a photo lying on its side.
 */
export async function resizeImageAndGetBase64(
  { uri, fileName }: Pick<MediaAsset, 'uri' | 'fileName'>,
  { ImageWidth, ImageHeight }: Exif = {},
) {
  try {
    const box = { maxWidth: ImageHeight || 300, maxHeight: ImageWidth || 400 };
    const resized = await media.compressImage(uri, box);
    return { base64: await readAsBase64(resized.uri), type: resized.type, fileName };
  } catch (error) {
    logger.error('Error resizing image:', error instanceof Error ? error.message : error);
    return null;
  }
}
