import { Directory, File, Paths } from 'expo-file-system';
import { os } from '@/platform/os';

// Cameras and compressors give bare paths at times.
export const openFile = (path: string) => new File(path.startsWith('/') ? `file://${path}` : path);

/** An update gives an iPhone's application another folder: what waits to be sent still names the one before. */
function find(path: string): File {
  const file = openFile(path);
  if (file.exists) return file;
  const moved = new File(Paths.cache, file.name);
  return moved.exists ? moved : file;
}

/** The whole content of a file on the device. */
export const readAsBase64 = async (path: string): Promise<string> => find(path).base64();

/** In bytes. */
export async function fileSize(path: string): Promise<number> {
  const { exists, size } = find(path);
  if (!exists) throw new Error('There is no such file.');
  return size ?? 0;
}

/** Where pickers, cameras and compressors leave what they give, beside the files that they put nowhere. */
const folders = ['Camera', 'ImageManipulator', 'ImagePicker', 'thumbnails'];
const isMedia = ({ name }: File | Directory) =>
  folders.includes(name) || /\.(jpe?g|png|webp|gif|heic|mp4|mov|m4v|aac)$/i.test(name);

/** Pictures, videos and recordings that were chosen or made here: the phone's own copies are the member's. */
export async function forgetMedia(): Promise<void> {
  // What was spoken lies among the application's own files.
  const places = [Paths.cache, Paths.document];
  // An iPhone has one more place for what passes through.
  if (os() === 'ios')
    places.push(new Directory(Paths.cache.parentDirectory.parentDirectory, 'tmp'));
  for (const place of places) for (const one of place.list()) if (isMedia(one)) one.delete();
}
