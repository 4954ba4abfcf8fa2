import { media, type PickOptions } from '@/platform/media';
import type { PermissionStatus } from '@/platform/permissions';
import { openAddress } from '@/platform/links';
import { forgetSimulation, simulate } from '@/platform/simulation';
import { getDeviceInfo } from './getDeviceInfo';
import { getUrlFromString, getUrlType, openCallDial, openLink, openSMS } from './links';
import { MediaPickerUtils } from './MediaPickerUtils';
import { PermissionsManager } from './PermissionsManager';
import { PopupManager } from '../popup/PopupManager';

jest.mock('@/platform/media', () => ({
  media: {
    pickFromLibrary: jest.fn(async () => ({})),
    pickFromCamera: jest.fn(async () => ({})),
    compressImage: jest.fn(async () => ({ uri: 'small.jpg', type: 'image/jpeg' })),
  },
}));
jest.mock('@/platform/files', () => ({ fileSize: async () => 1000 }));
jest.mock('@/platform/links', () => ({
  openAddress: jest.fn(async () => undefined),
  canOpenAddress: async (address: string) => address.startsWith('https:'),
}));

beforeEach(() => {
  forgetSimulation();
  jest.clearAllMocks();
});

it('knows the same device again', async () => {
  simulate({ os: 'ios' });
  const [info, later] = [await getDeviceInfo(), await getDeviceInfo()];
  expect(info).toMatchObject({ PLATFORM: 'ios', NETWORK_TYPE: { isConnected: true } });
  expect(info.DEVICE_ID).toMatch(
    /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/,
  );
  expect(later.DEVICE_ID).toBe(info.DEVICE_ID);
});

it.each<[PermissionStatus, string, boolean]>([
  ['unavailable', 'onDenied', false],
  ['denied', 'onPreviouslyDenied', false],
  ['limited', 'onGranted', true],
  ['granted', 'onGranted', true],
  ['blocked', 'onDenied', false],
])('a permission that is %s calls %s', async (status, callback, isAllowed) => {
  simulate({ permissions: { camera: status } });
  const called = await new Promise((resolve) =>
    PermissionsManager.check('camera', {
      onGranted: () => resolve('onGranted'),
      onPreviouslyDenied: () => resolve('onPreviouslyDenied'),
      onDenied: () => resolve('onDenied'),
    }),
  );
  expect(called).toBe(callback);
  expect(await PermissionsManager.determineStatus(status)).toBe(isAllowed);
});

describe('media', () => {
  const asked = () => jest.mocked(media.pickFromLibrary).mock.lastCall?.[0];

  it('asks for everything unless told otherwise', async () => {
    await MediaPickerUtils.launchLibrary();
    expect(asked()).toEqual({
      mediaType: 'mixed',
      selectionLimit: undefined,
      maxWidth: 0,
      maxHeight: 0,
      quality: 1,
      formatAsMp4: true,
      videoQuality: 'high',
    } satisfies PickOptions);
  });

  it.each([
    [1 / 3, 'low'],
    [0.5, 'medium'],
    [2 / 3, 'medium'],
    [0.7, 'high'],
  ])('quality %d makes videos of %s quality', async (quality, videoQuality) => {
    await MediaPickerUtils.launchLibrary({ quality });
    expect(asked()).toMatchObject({ videoQuality });
  });

  it('opens the camera only when it may', async () => {
    simulate({ permissions: { camera: 'blocked' } });
    await expect(MediaPickerUtils.launchCamera()).rejects.toThrow('Have no permission');
    expect(media.pickFromCamera).not.toHaveBeenCalled();
    simulate({ permissions: { camera: 'denied' }, permissionAnswers: { camera: 'granted' } });
    await MediaPickerUtils.launchCamera({ mediaType: 'photo' });
    expect(media.pickFromCamera).toHaveBeenCalled();
  });

  it('leads to the settings where the phone’s camera needs a storage that was refused', async () => {
    jest.mocked(media.pickFromCamera).mockResolvedValueOnce({ isStorageRefused: true });
    const show = jest.fn();
    PopupManager.instance = { show } as never;
    simulate({ permissions: { camera: 'granted' } });
    await MediaPickerUtils.launchCamera();
    expect(show.mock.lastCall).toMatchObject([{ title: 'Storage Access Denied' }]);
  });

  it('puts the compressed file in the place of the chosen one', async () => {
    const chosen = { uri: 'big.png', type: 'image/png', fileName: 'big.png', fileSize: 9_000_000 };
    const asset = await MediaPickerUtils.compressImage(chosen);
    expect(asset).toEqual({
      ...chosen,
      uri: 'small.jpg',
      type: 'image/jpeg',
      fileSize: 1000,
    });
  });

  it.each([
    [5 * 1024 * 1024, true],
    [5 * 1024 * 1024 + 1, false],
    [undefined, false],
  ])('%s bytes are within 5 megabytes: %s', (fileSize, isSmall) => {
    expect(MediaPickerUtils.validateMediaSize({ fileSize }, 5)).toBe(isSmall);
  });
});

describe('links', () => {
  it.each([
    ['file:///photo.jpg', 'local'],
    ['CONTENT://media/1', 'local'],
    ['http://localhost:8081/a.png', 'local'],
    ['contents_assets_logo', 'local'],
    ['contents_assets_contents_assets', undefined],
    ['HTTPS://example.com/a.png', 'remote'],
    ['https://localhost.example.com/a.png', 'remote'],
    ['pictures/a.png', undefined],
    ['', undefined],
  ])('%s is %s', (address, kind) => {
    expect(getUrlType(address)).toBe(kind);
  });

  it('finds every web address of a text', () => {
    expect(getUrlFromString('See https://a.example/x and HTTP://b.example.')).toEqual([
      'https://a.example/x',
      'HTTP://b.example.',
    ]);
    expect(getUrlFromString('none')).toBeNull();
  });

  it('opens what the system can open, and never fails', async () => {
    await openLink('unknown:thing');
    expect(openAddress).not.toHaveBeenCalled();
    jest.mocked(openAddress).mockRejectedValueOnce(new Error('No dialler'));
    await openCallDial('+12425550100');
    await openSMS('5550100');
    expect(jest.mocked(openAddress).mock.calls.flat()).toEqual([
      'tel:+12425550100',
      'sms:5550100?body=',
    ]);
  });
});
