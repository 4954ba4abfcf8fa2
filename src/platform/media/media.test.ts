import { getVideoMetaData, Video } from 'react-native-compressor';
import { media } from '.';

jest.mock('react-native-compressor', () => ({
  getVideoMetaData: jest.fn(),
  Image: {},
  Video: { compress: jest.fn(async () => 'file:///small.mp4') },
}));

const mockPhoto = { width: 3000, height: 4000 };
jest.mock('expo-image-manipulator', () => {
  const render = (width: number) => ({
    width,
    height: (width * mockPhoto.height) / mockPhoto.width,
    release: jest.fn(),
    saveAsync: async () => ({ uri: `file:///cache/ImageManipulator/${width}.jpg` }),
  });
  return {
    SaveFormat: {},
    ImageManipulator: {
      manipulate: () => ({
        renderAsync: async () => render(mockPhoto.width),
        resize: ({ width }: { width: number }) => ({ renderAsync: async () => render(width) }),
        release: jest.fn(),
      }),
    },
  };
});
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: jest.fn((uri: string) => ({
    uri,
    async move(folder: string) {
      this.uri = `${folder}/${uri.split('/').at(-1)}`;
    },
  })),
}));

it('draws a photo anew as large as it may be, where no start of the application clears it away', async () => {
  const box = { maxWidth: 300, maxHeight: 400 };
  expect(await media.compressImage('file:///photo.heic', box)).toEqual({
    uri: 'file:///cache/300.jpg',
    type: 'image/jpeg',
  });
});

it.each([10, 60, 100])('leaves room for the sound in a video of %i seconds', async (duration) => {
  jest.mocked(getVideoMetaData).mockResolvedValue({ duration } as never);
  const maxSize = 5 * 1024 * 1024;
  await media.compressVideo('file:///video.mov', { maxSize });
  const { bitrate = 0 } = jest.mocked(Video.compress).mock.lastCall?.[1] ?? {};
  expect(((bitrate + 128_000) * duration) / 8).toBeLessThan(maxSize);
});
