import { media } from '@/platform/media';
import { resizeImageAndGetBase64 } from './resizeImageAndGetBase64';

jest.mock('@/platform/files', () => ({ readAsBase64: async (uri: string) => `read ${uri}` }));

it('makes a picked photo small enough for the server, or says that it can’t', async () => {
  const compress = jest.spyOn(media, 'compressImage');
  compress.mockResolvedValueOnce({ uri: 'small.jpg', type: 'image/jpeg' });
  const photo = { uri: 'photo.heic', type: 'image/heic', fileName: 'photo.heic' };
  const exif = { ImageWidth: 4000, ImageHeight: 3000 };
  expect(await resizeImageAndGetBase64(photo, exif)).toEqual({
    base64: 'read small.jpg',
    type: 'image/jpeg',
    fileName: 'photo.heic',
  });
  expect(compress).toHaveBeenCalledWith('photo.heic', { maxWidth: 3000, maxHeight: 4000 });
  compress.mockRejectedValueOnce(new Error('no such file'));
  expect(await resizeImageAndGetBase64(photo)).toBeNull();
});
