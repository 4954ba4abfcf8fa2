import { fileSize, readAsBase64 } from '.';

const mockKept = ['/new/Caches/a.jpg', '/elsewhere/b.jpg'];
jest.mock('expo-file-system', () => ({
  Paths: { cache: '/new/Caches' },
  File: function File(...parts: string[]) {
    const path = parts.join('/').replace('file://', '');
    const name = path.split('/').at(-1);
    return { name, exists: mockKept.includes(path), size: 7, base64: async () => path };
  },
}));

it('finds what waits to be sent after an iPhone’s update has moved the application’s folder', async () => {
  expect(await readAsBase64('file:///old/Caches/a.jpg')).toBe('/new/Caches/a.jpg');
  expect(await fileSize('file:///old/Caches/a.jpg')).toBe(7);
  expect(await readAsBase64('/elsewhere/b.jpg')).toBe('/elsewhere/b.jpg');
  await expect(fileSize('file:///old/Caches/gone.jpg')).rejects.toThrow('no such file');
});
